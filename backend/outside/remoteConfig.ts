import { experiments } from '../../src/state/tables/experiments';
import type { Resource } from '../resource';

/** Switches whose value is plain text: "true" is on. */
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

/** The value of an experiment names the user's group; "baseline" is off. A test may set a whole value. */
const textOf = (key: string, variant: string) =>
  switches.includes(key) || !/^\w+$/.test(variant) ? variant : JSON.stringify({ source: 'local', value: variant });

export const remoteConfig: Resource = (app, world) => {
  const name = process.env.VARIANTS ?? 'baseline';
  const preset = presets[name];
  if (!preset) throw new Error(`VARIANTS is one of ${Object.keys(presets).join(', ')}`);
  const keys = [...Object.values(experiments).map(({ key }) => key), 'smartlook_turned_off'];
  const off = Object.fromEntries(keys.map((key) => [key, 'baseline']));

  app.get('/outside/remote_config', (c) => {
    const variants: Variants = { ...off, ...preset, ...world.remoteConfig };
    return c.json(Object.fromEntries(Object.entries(variants).map(([key, variant]) => [key, textOf(key, variant)])));
  });
};
