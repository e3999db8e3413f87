/** The events that mark how far a user has come. */
export const KivAmplitudeAnalyticsEventsEnum = {
  first_launch: 'first_launch',
  app_open: 'app_open',
  onboarding_start: 'onboarding_start',
  onboarding_finish: 'onboarding_finish',
  add_item_to_wardrobe: 'add_item_to_wardrobe',
  elevate_profile_done: 'elevate_profile_done',
  color_analysis_done: 'color_analysis_done',
  style_analysis_done: 'style_analysis_done',
  body_analysis_done: 'body_analysis_done',
} as const;
