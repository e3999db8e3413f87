/** What the camera with the gallery was opened for. */
export const CameraFlowType = {
  aiStylist: 'AI Stylist',
  wardrobe: 'Wardrobe',
  styleCourse: 'Style course',
} as const;
export type CameraFlowType = (typeof CameraFlowType)[keyof typeof CameraFlowType];

/** Where the user opened a shop's page, for analytics. */
export const WebWidgetSource = { webWidget: 'web_widget', getAdvice: 'get-advice' } as const;
export type WebWidgetSource = (typeof WebWidgetSource)[keyof typeof WebWidgetSource];

/** The stylist's services. */
export const AIStylistV2Sections = {
  shoppingAdvice: 'shopping_advice',
  matchCheck: 'match_check',
  stylItems: 'style_items',
  similarItems: 'similarItems',
  chat: 'chat',
} as const;
export type AIStylistV2Sections = (typeof AIStylistV2Sections)[keyof typeof AIStylistV2Sections];
