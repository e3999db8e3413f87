/**
 * Agreed names of analytics events that nothing reports yet. They don't ship with the app. Code that begins to report
 * one moves it to events.ts.
 */
export const spareEvents = {
  // General, errors and diagnostics
  Age: 'Age',
  Age_selected: 'age', // a parameter
  accessoriesViewAll: 'accessories_view_all',
  altCtPalettePatched: 'alt_ct_palette_patched',
  insufficient_magic_outfits: 'insufficient_magic_outfits', // also a crash-report message
  slowNetwork: 'slow_network', // also a crash-report message

  // Catalog (first generation)
  Catalog: 'Catalog',
  Catalog_type: 'type', // a parameter
  CatalogLike: 'Catalog_like',
  CatalogFiltersMystyleFf: 'Catalog_filters_mystyle_ff',
  CatalogFiltersMystyleFigureST: 'Catalog_filters_mystyle_figureST',
  CatalogGi: 'Catalog_gi',
  CatalogSm: 'Catalog_sm',

  // Color type
  CTChange: 'CT_Change',
  CTShopYourCatalog: 'CT_shop_your_catalog',
  CTShopYourOutfits: 'CT_shop_your_outfits',
  CTIndividualPaletteSelect: 'CT_Individual_Palette_select',
  CTPaletteSelect: 'CT_Palette_select',

  // Error boundary and push messages
  FCMPushReceived: 'FCMPushReceived',
  FCMPushPopupPressed: 'FCMPushPopupPressed',
  pushOpen: 'push_open',

  // GI
  GIWelcome: 'GI_Welcome',
  GIPhotoTake: 'GI_Photo_Take',
  GIPhoto: 'GI_photo',
  GIRetake: 'GI_Retake',
  GIPhotoDone: 'GI_Photo_Done',

  // How to wear
  HowToWearVideoGoTo: 'HowToWearVideoGoTo',
  HowToWearVideoWatch: 'HowToWearVideoWatch',
  HowToWearVideoWatchStart: 'af_event_start', // a parameter
  HowToWearVideoWatchEnd: 'af_event_end', // a parameter
  HowToWearPhotoAdd: 'HowToWearPhotoAdd',

  // Home and item cards
  itemAddBasket: 'item_add_basket',
  addWardrobeSmallClothingCard: 'add_wardrobe_small_clothing_card',

  // Adding a wardrobe item
  wardrobeAddItemTextSearchView: 'wardrobe_add_item_text_search_view',
  wardrobeAddItemHintBannerView: 'wardrobe_add_item_hint_banner_view',
  wardrobeAddItemHintBannerDone: 'wardrobe_add_item_hint_banner_done',
  wardrobeAddItemProcessing: 'wardrobe_add_item_processing',
  wardrobeAddItemProcessingError: 'wardrobe_add_item_processing_error',
  wardrobeAddedItemPreview: 'wardrobe_added_item_preview',
  wardrobeAddedItemNext: 'wardrobe_added_item_next',
  wardrobeAddedItemEditView: 'wardrobe_added_item_edit_view',
  wardrobeAddedItemEditField: 'wardrobe_added_item_edit_field',
  wardrobeAddItemGallerySelect: 'wardrobe_add_item_gallery_select',

  // Crowdfunding banner
  crowdcubeBannerView: 'crowdcube_banner_view',

  // Elevate-profile block: color analysis and its edits
  mainElevateProfileView: 'main_elevate_profile_view',
  mainElevateProfileColorAnalysisManuallySave: 'color_analysis_manually_save',
  elevateProfileSelfieCameraGranted: 'EP_selfie_camera_granted',
  colorAnalysisResultFinishSave: 'CA_result_finish_save',

  // Elevate-profile block: style analysis
  mainElevateProfileStyleAnalysisManually: 'style_analysis_manually',
  chooseStyleResultSave: 'EP_CS_result_save',

  // Elevate-profile block: body analysis
  elevateProfileClose: 'elevate_profile_close',

  // Onboarding
  Onboarding: 'Onboarding',
  OnboardingStart: 'OnboardingStart',
  OnboardingStartClose: 'OnboardingStartClose',
  OnboardingStartNext: 'OnboardingStartNext',
  OnboardingStartedBlackAndWhite: 'black_and_white_onboarding_started',
  onboarding_q0_click_accept: 'onboarding_q0_click_accept',
  onboarding_no_answers: 'onboarding_no_answers',
  onboardingV2q: 'onboarding_v2_q',
  onboarding_doMagicNow_click_yes: 'onboarding_do_magic_now_click_yes',
  onboarding_doMagicNow_click_no: 'magic_do_it_later',
  onboarding_completeWebOnboarding: 'onboarding_completeWebOnboarding',
  onboarding_completeWebOnboardingError: 'onboarding_completeWebOnboardingError',
  onboarding_completeWebOnboardingSuccess: 'onboarding_completeWebOnboardingSuccess',

  // Catalog and style-formula switches
  catalogStyleFormulaView: 'catalog_style_formula_view',
  catalogClickSpecialOffers: 'catalog_click_special_offers',
  catalogClickShopByNewArrivals: 'catalog_click_shop_by_new_arrivals',

  // AI stylist and item matching
  AIStylistAddItemInstruction: 'AI_stylist_add_item_instruction',
  AIWebWidgetWardrobeDone: 'AI_web_widget_wardrobe_done',
  AIStylistCloseResult: 'AI_stylist_close_result',
  AIStylistInstructionsView: 'AI_stylist_add_item_instruction_view',
  AIStylistCategoryDone: 'AI_stylist_add_item_category_done',
  addItemCategoryChanged: 'add_item_category_changed',
  addToWardrobe: 'add_to_wardrobe',
  AIStylistStyleItemsView: 'AI_stylist_style_items_view',
  AIStylistSimilarItemsView: 'AI_stylist_similar_items_view',
  AIStylistSimilarResults: 'AI_stylist_similar_items_results_view',
  AIStyleItemsResult: 'AI_stylist_style_items_results_view',
  AIGetAdviceAddToWardrobe: 'AI_get_advice_match_add_to_wardrobe',

  // Wardrobe and item editing
  wardrobeAddItemCamView: 'wardrobe_add_item_cam_view',
  wardrobeAddItemResult: 'wardrobe_add_item_result',

  // Color profile and style type
  color_main_palette_select: 'color_main_palette_select',
  colorProfileIndPaletteView: 'color_profile_ind_palette_view',
  styleTypeView: 'style_type_view',

  // Profile
  profileInviteLink: 'profile_invite_link',
  profileGoogleAuthNew: 'profile_google_auth_new',
  googleAuth: 'google_auth',
  profileAppleAuthNew: 'profile_apple_auth_new',
  appleAuth: 'apple_auth',
  profileFacebookAuth: 'profile_facebook_auth',
  facebookAuth: 'facebook_auth',

  // PS and the selfie analysis (magic)
  PSChange: 'PS_Change',
  magicErrorClickDoLater: 'magic_error_click_do-later',
  magicAnalysingStartView: 'magic_analysing_start_view',
  magicResultClickSave: 'magic_result_click_save',
  PSChangeRetake: 'PS_change_retake',
  magic_scanStart_view: 'magic_scan_start_view',
  magic_warning_view: 'magic_warning_view',
  PSBodyChoose: 'PS_body_choose',
  PSHeight: 'PS_Height',
  PSHeightNext: 'PS_Height_NEXT',
  PSHeightEnter: 'PS_Height_enter',
  PSBodyType: 'PS_Body_Type',
  PSBodyDone: 'PS_body_done',
  PSYourKiv: 'PS_your_Kiv',
  PSMyOutfits: 'PS_my_outfits',
  PSMyShop: 'PS_my_shop',
  PSMyColorType: 'PS_my_color_type',
  PSMyStyleType: 'PS_my_style_type',
  PSWelcome: 'PS_Welcome',
  magic_userGuide_click_takeASelfie: 'magic_take_a_selfie-guide_click_take-a-selfie',

  // Profile sign-in and settings
  ProfileRegistration: 'ProfileRegistration',
  profileRegistrationNew: 'profile_registration_new',
  profileLoginNew: 'profile_login_new',
  loginClose: 'login_close',
  profile_settings_click_sayThanks: 'profile_settings_click_say-thanks',
  profileHelp: 'profile_help',

  // PWC
  PWCPhoto: 'PWC_photo',
  PWCRetake: 'PWC_RETAKE',
  PWCPhotoDone: 'PWC_photo_done',
  PWCWelcome: 'PWC_Welcome',
  PWCStart: 'PWC_Start',

  // Registration
  registrationClose: 'registration_close',

  // SM
  SMPhoto: 'SM_photo',
  SMMatchInstruction: 'SM_match_instruction',
  SMMatchSelfieDone: 'SM_match_selfie_done',
  SMMatchSelfie: 'SM_match_selfie',
  SMWrong: 'SM_Wrong',
  SMSelectCategory: 'SM_Select_Category',
  SMRetake: 'SM_Retake',
  SMMatchBodytype: 'SM_match_bodytype',
  SMPSMatchHeight: 'SM_PS_match_height',
  SMPSHeightNext: 'SM_PS_Height_NEXT',
  SMPSBodyType: 'SM_PS_Body_Type',
  SMResultOutfits: 'SM_Result_outfits',
  SMResultGetMatched: 'SM_Result_get_matched',
  SMResult: 'SM_Result',
  SMFinish: 'SM_Finish',
  SMMatches: 'SM_Matches',
  SMNotMatches: 'SM_not_matches',
  SMTakePhoto: 'SM_Take_Photo',
  SMDone: 'SM_Done',
  SMInstruction: 'SM_Instruction',
  SMInstructionGotIt: 'SM_Instruction_Got_It',

  // Rating and season prompts
  CancelAppRateModal: 'cancel_app_rate_modal',
  AppearAppRateModal: 'appear_app_rate_modal',

  // ST, stories and the style guide
  STWelcome: 'ST_Welcome',
  STStart: 'ST_Start',
  StoryOpen: 'StoryOpen',
  StoryClose: 'StoryClose',
  StyleGuideVideoGoTo: 'StyleGuideVideoGoTo',
  StyleGuideVideoWatch: 'StyleGuideVideoWatch',
  StyleGuideVideoStart: 'af_event_start', // a parameter
  StyleGuideVideoEnd: 'af_event_end', // a parameter
  StyleGuidePhotoAdd: 'StyleGuidePhotoAdd',
  StyleGuidePhotoReupload: 'StyleGuidePhotoReupload',
  StyleGuideResultGoTo: 'StyleGuideResultGoTo',
  StyleGuideResultView: 'StyleGuideResultView',
  StyleGuideResultViewArchetype: 'archetype', // a parameter
  StyleGuideResultViewColortype: 'colortype', // a parameter
  StyleGuideAddHeight: 'StyleGuideAddHeight',
  StyleGuideAddShape: 'StyleGuideAddShape',
  StyleGuidePhotoSelect: 'StyleGuidePhotoSelect',

  // Sharing, banners, outfit categories and favorites
  SocialShare: 'SocialShare',
  SocialShareSocial: 'social', // a parameter
  SocialShareType: 'type', // a parameter
  SocialShareScreen: 'screen', // a parameter
  Tire: 'Tire',
  Tire_selected: 'selected', // a parameter
  View_outfit_categories: 'outfit_categories',
  View_outfit_categoriesCategory: 'category', // a parameter

  // Links, outfit feedback, search, reminders and diagnostics
  notificationsBeTheFirst: 'notifications_be_the_first',
  notificationsNotifyMe: 'notify_me',
  notificationsNotNow: 'notifications_not_now',
  notificationsRetakeSelfieLater: 'notifications_retake_selfie_later',
  notificationsRetakeLaterNo: 'notifications_retake_later_no',
  notificationsRetakeLaterYes: 'notifications_retake_later_yes',
  trackLaunchTime: 'track_launch_time',

  // Onboarding notification slide, body scan, quizzes, palette sharing, catalog filter, photo library
  palette_sharing_view: 'palette_sharing_view',
  palette_invite_accepted: 'palette_invite_accepted',
  choose_from_photo_library: 'choose_from_photo_library',
} as const;
