import type { Resource } from '../resource';

/** What the app can be told from outside, by the names that it asks for. */
const experiments = `
  android_web_onboarding style_course_2 face_detection_mask web_onboarding_quiz context_chat_call_2
  crowdfunding_banner selfie_video_instruction_2 wardrobe_video_instruction main_without_style_formula
  catalog_shops_2 smartlook_turned_off quiz_style_formula_2 updated_registration new_main_screen_3
  prompt_push_request_onboarding_3 catalog_v3 catalog_v4 onboarding_13 update_season_modal chat_suggestion_banners
  chat_composite_prompts generating_formula_loader style_formula_in_profile main_screen_changed_banners
  onboarding_story_telling chat_adoption_v2 new_main_screen_4 quiz_modal trends adding_item_to_closet
  new_ask_rate_modal selfie_error_redesign wardrobe_challenge matches_on_main_for_old_users short_onboarding
  matches_moved_modal wardrobe_email_parse adoption_v3
`
  .trim()
  .split(/\s+/);

/** These are on with the text "true". */
const switches = ['wardrobe_v2', 'new_white_paper_flow'];

type Variants = Record<string, string>;

/** Sets of variants that belong together. Start the backend with VARIANTS=newest to see one. */
const presets: Record<string, Variants> = {
  baseline: {},
  newest: {
    wardrobe_v2: 'true',
    new_white_paper_flow: 'true',
    updated_registration: 'a',
    new_main_screen_4: 'a',
    catalog_v4: 'a',
    style_formula_in_profile: 'a',
    onboarding_story_telling: 'a',
    context_chat_call_2: 'a',
    adding_item_to_closet: 'a',
    wardrobe_challenge: 'a',
    wardrobe_email_parse: 'a',
    selfie_error_redesign: 'a',
    new_ask_rate_modal: 'a',
    chat_suggestion_banners: 'a',
    chat_composite_prompts: 'a',
    trends: 'a',
    adoption_v3: 'a',
  },
};

/** An experiment's text names the group that the user is in; "baseline" is off. A test may give a whole text. */
const textOf = (key: string, variant: string) =>
  switches.includes(key) || !/^\w+$/.test(variant) ? variant : JSON.stringify({ source: 'local', value: variant });

export const remoteConfig: Resource = (app, world) => {
  const name = process.env.VARIANTS ?? 'baseline';
  const preset = presets[name];
  if (!preset) throw new Error(`VARIANTS is one of ${Object.keys(presets).join(', ')}`);
  const off = Object.fromEntries(experiments.map((key) => [key, 'baseline']));

  app.get('/outside/remote_config', (c) => {
    const variants: Variants = { ...off, ...preset, ...world.remoteConfig };
    return c.json(Object.fromEntries(Object.entries(variants).map(([key, variant]) => [key, textOf(key, variant)])));
  });
};
