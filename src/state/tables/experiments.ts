/**
 * All experiments, by their names in `useExperiments`. `key` is the key in the remote configuration.
 * - `onOff`: on for every group but "baseline"; `ab`: tells the group; `data`: on or off, with settings of its own.
 * - `only`: on all other phones the value is off.
 * Analytics lists the user's groups in this order. To end an experiment, delete its line and what `tsc` then reports.
 */
export const experiments = {
  androidWebOnboarding: { key: 'android_web_onboarding', kind: 'onOff', only: 'android' },
  styleCourse: { key: 'style_course_2', kind: 'ab' },
  faceDetectionMask: { key: 'face_detection_mask', kind: 'onOff', only: 'ios' },
  webOnboardingQuiz: { key: 'web_onboarding_quiz', kind: 'ab' },
  contextChatCall2: { key: 'context_chat_call_2', kind: 'onOff' },
  crowdFundingBanner: { key: 'crowdfunding_banner', kind: 'data', only: 'ios', data: { countryCodes: [] as string[], user_min_creation_date: 1712925723 } },
  selfieVideoInstruction: { key: 'selfie_video_instruction_2', kind: 'onOff' },
  wardrobeVideoInstruction: { key: 'wardrobe_video_instruction', kind: 'onOff' },
  mainWithoutStyleFormula: { key: 'main_without_style_formula', kind: 'onOff' },
  catalogShops: { key: 'catalog_shops_2', kind: 'ab' },
  quizStyleFormula: { key: 'quiz_style_formula_2', kind: 'onOff' },
  updatedRegistration: { key: 'updated_registration', kind: 'onOff' },
  newMainScreenV3: { key: 'new_main_screen_3', kind: 'onOff' },
  pushPromptV2: { key: 'prompt_push_request_onboarding_3', kind: 'onOff', only: 'ios' },
  catalogV3: { key: 'catalog_v3', kind: 'onOff', only: 'ios' },
  catalogV4: { key: 'catalog_v4', kind: 'onOff', only: 'ios' },
  onboardingV13: { key: 'onboarding_13', kind: 'onOff', only: 'ios' },
  updateSeasonModal: { key: 'update_season_modal', kind: 'onOff', only: 'ios' },
  chatSuggestionBanners: { key: 'chat_suggestion_banners', kind: 'onOff', only: 'ios' },
  chatCompositePrompts: { key: 'chat_composite_prompts', kind: 'onOff', only: 'ios' },
  generatingFormulaLoader: { key: 'generating_formula_loader', kind: 'onOff' },
  styleFormulaInProfile: { key: 'style_formula_in_profile', kind: 'ab' },
  mainScreenChangedBanners: { key: 'main_screen_changed_banners', kind: 'ab', only: 'ios' },
  onboardingStoryTelling: { key: 'onboarding_story_telling', kind: 'onOff', only: 'ios' },
  chatAdoptionV2: { key: 'chat_adoption_v2', kind: 'onOff' },
  newMainScreenV4: { key: 'new_main_screen_4', kind: 'ab' },
  quizModal: { key: 'quiz_modal', kind: 'onOff', only: 'ios' },
  trends: { key: 'trends', kind: 'onOff', only: 'ios' },
  addingItemToCloset: { key: 'adding_item_to_closet', kind: 'onOff' },
  newAskRateModal: { key: 'new_ask_rate_modal', kind: 'onOff' },
  selfieErrorRedesign: { key: 'selfie_error_redesign', kind: 'onOff', only: 'ios' },
  wardrobeChallenge: { key: 'wardrobe_challenge', kind: 'onOff', only: 'ios' },
  matchesOnMainForOldUsers: { key: 'matches_on_main_for_old_users', kind: 'onOff', only: 'ios' },
  shortOnboarding: { key: 'short_onboarding', kind: 'onOff', only: 'ios' },
  matchesMovedModal: { key: 'matches_moved_modal', kind: 'onOff', only: 'ios' },
  wardrobeEmailParse: { key: 'wardrobe_email_parse', kind: 'onOff', only: 'ios' },
  chatAdoptionV3: { key: 'adoption_v3', kind: 'onOff', only: 'ios' },
} as const satisfies Record<string, Experiment>;

export type Experiment = { key: string; kind: 'onOff' | 'ab' | 'data'; only?: 'ios' | 'android'; data?: object };
