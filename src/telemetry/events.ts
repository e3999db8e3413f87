/**
 * Names of the analytics events, and of some of their parameters. Reports depend on them, so they must not change, not
 * even misspelt ones. If a value ends in "_", the code that sends it appends the rest.
 */
export const AnalyticsEventsEnum = {
  // General, errors and diagnostics
  AcceptLicenseAgreement: 'Accept',
  firstLaunch: 'first_launch',
  ApplicationOpened: 'Open',
  AddToFavorites: 'AddToFavorites',
  AddToFavoritesType: 'type', // a parameter
  AddToFavoritesScreen: 'screen', // a parameter
  addItemNoItemFound: 'add_item_no_item_found',
  accountInsufficient: 'account_insufficient', // also a crash-report message
  noImageFound: 'no_image_found', // also a crash-report message
  noItemFound: 'noItemFound', // also a crash-report message

  // Catalog (first generation)
  catalog_onboarding_view: 'catalog_onboarding_view',
  catalog_onboarding_click_finish: 'catalog_onboarding_click_finish',
  CatalogFilters: 'Catalog_filters',
  CatalogFiltersMystyleAge: 'Catalog_filters_mystyle_age',
  CatalogFiltersDesigner: 'catalog_filters_designer',
  CatalogFiltersSave: 'catalog_filters_save',
  CatalogFiltersShops: 'catalog_filters_shops',
  catalogView: 'catalog_view',
  CatalogMyShop: 'Catalog_my_shop',
  CatalogueFilters: 'CatalogueFilters',
  CatalogueFiltersGender: 'gender', // a parameter
  CatalogueFiltersPersonalFilter: 'personal_filter', // a parameter

  // Color type
  CTChangeManualView: 'CT_change_manual_view',
  CTChangeManualFinish: 'CT_change_manual_finish',
  CTPalette: 'CT_palette',
  CTIndividualPalette: 'CT_individual_palette',
  CTReadmore: 'CT_readmore',

  // Error boundary and push messages
  ErrorBoundary_show_reset: 'ErrorBoundary_show_reset',
  ErrorBoundary_reset_button_press: 'ErrorBoundary_reset_button_press',
  FCMPushOpenedApp: 'FCMPushOpenedApp',

  // Feedback
  FeedbackStart: 'FeedbackStart',
  FeedbackStartScreen: 'screen', // a parameter
  FeedbackSubmit: 'FeedbackSubmit',

  // GI
  GIFinish: 'GIFinish',

  // How to wear
  HowToWearItemSubmit: 'HowToWearItemSubmit',
  HowToWearItemSubmitItem: 'item', // a parameter
  HowToWearPhotoSubmit: 'HowToWearPhotoSubmit',

  // Sign-in
  Login: 'Login',

  // Home and item cards
  main_main_view: 'main_main_view',
  mainNewArrivals: 'click_new_arrivals_view_all',
  clickSmallClothingCard: 'click_small_clothing_card',
  clickShotItemCard: 'click_shot_item_card',
  deleteShotItemCard: 'delete_shot_item_card',
  addWardrobeShotItemCard: 'add_wardrobe_shot_item_card',
  removeWardrobeShotItemCard: 'remove_wardrobe_shot_item_card',
  clothingCardView: 'clothing_card_view',
  shopByColor: 'shop_by_color',
  shopByStore: 'shop_by_store',
  shopByCategory: 'shop_by_category',
  itemBuyInStore: 'item_buy_in_store',
  itemViewOutfits: 'item_view_outfits',
  itemViewOutfitsButton: 'item_view_outfits_button',

  // Adding a wardrobe item
  wardrobeAddItemProgress: 'wardrobe_add_item_progress',
  wardrobeAddItemStart: 'wardrobe_add_item_start',
  wardrobeAddItemTextSearch: 'wardrobe_add_item_text_search',
  wardrobeAddItemPreview: 'wardrobe_add_item_preview',
  wardrobeAddItemPreviewDone: 'wardrobe_add_item_preview_done',
  wardrobeAddItemCategoryView: 'wardrobe_add_item_category_view',
  wardrobeAddItemCategoryDone: 'wardrobe_add_item_category_done',
  wardrobeAddedItemBack: 'wardrobe_added_item_back',
  wardrobeFinalScreenView: 'wardrobe_final_screen_view',
  wardrobeFinalScreenDone: 'wardrobe_final_screen_done',
  wardrobeAddCatalogItem: 'wardrobe_add_catalog_item',
  wardrobeAddItemBack: 'wardrobe_add_item_back',
  wardrobeAddItemGalleryView: 'wardrobe_add_item_gallery_view',
  wardrobeAddItemGalleryCancel: 'wardrobe_add_item_gallery_cancel',

  // Crowdfunding banner
  crowdcubeWebviewView: 'crowdcube_webview_view',

  // Elevate-profile block: color analysis and its edits
  mainElevateProfileColorAnalysisView: 'color_analysis_view',
  mainElevateProfileColorAnalysisManually: 'color_analysis_manually',
  mainElevateProfileColorAnalysisManuallyView: 'color_analysis_manually_view',
  mainElevateProfileColorAnalysisManuallyChoose: 'color_analysis_manually_choose',
  mainElevateProfileColorAnalysisManuallyChooseColortype: 'CA_manually_choose_colortype',
  mainElevateProfileColorAnalysisManuallyChooseHisColortype: 'CA_manually_choose_his_colortype',
  mainElevateProfileColorAnalysisManuallyFinalSave: 'color_analysis_manually_final_save',
  mainElevateProfileColorAnalysisRetakeSelfie: 'color_analysis_retake_selfie',
  styleFormulaColorTypeEditRetakeSelfie: 'style_formula_color_type_edit_retake_selfie',
  styleFormulaColorTypeEditSelectManualy: 'style_formula_color_type_edit_select_manualy',
  styleFormulaColorTypeEditSelectManualyDone: 'style_formula_color_type_edit_select_manualy_done',
  styleFormulaColorTypeEditRetakeSelfieDone: 'style_formula_color_type_edit_retake_selfie_done',
  elevateProfileSelfieInstructions: 'EP_selfie_instructions',
  elevateProfileSelfieInstructionsTake: 'EP_selfie_instructions_take',
  elevateProfileSelfieSentSuccess: 'EP_selfie_sent_success',
  elevateProfileSelfiePhotoErrors: 'EP_selfie_photo_errors',
  colorAnalysisResultFinishView: 'CA_result_finish_view',

  // Elevate-profile block: style analysis
  mainElevateProfileStyleAnalysisView: 'style_analysis_view',
  mainElevateProfileStyleAnalysisStyleQuizeStart: 'style_analysis_style_quize_start',
  mainElevateProfileStyleAnalysisRetakeSelffie: 'style_analysis_retake_selffie',
  elevateProfileChooseStyleTypeManually: 'EP_CS_type_manually',
  elevateProfileChooseStyleTypeManuallyView: 'EP_CS_type_manually_view',
  elevateProfileChooseStyleTypeManuallySave: 'EP_CS_type_manually_save',
  chooseStyleResultView: 'EP_CS_result_view',
  chooseStyleResultSelect: 'EP_CS_result_select',
  photoInstructionsView: 'photo_instructions_view',
  elevateProfileQuizQuestion: 'style_quiz_', // + the number of the style-type quiz question shown, counted from 1
  elevateProfileQuizFinal: 'quiz_final',

  // Elevate-profile block: body analysis
  bodyAnalysisView: 'body_analysis_view',
  bodyTypeView: 'body_analysis_bodytype_view',
  bodyAnalysisBodyTypeSelect: 'body_analysis_bodytype_select',
  bodyAnalysisBodyTypeConfirm: 'body_analysis_bodytype_confirm',
  bodyAnalysisBodyTypeSave: 'body_analysis_bodytype_save',
  bodyAnalysisMeasurementView: 'body_analysis_measurement_view',
  bodyMeasurementItemView: 'BAM_view_', // + the resource name of the body measurement shown
  bodyMeasurementItemNext: 'BAM_next_', // + the resource name of the body measurement confirmed
  bodyAnalysisRecommendations: 'body_analysis_recommendations',

  // Notification permission
  notificationsEnabled: 'notification_permission_enabled',
  pushTokenGranted: 'push_token_granted',

  // Onboarding
  onboarding_already_have_account: 'onboarding_already_have_account',
  onboardingWelcomeView: 'onboarding_welcome_view',
  onboardingAuthView: 'onboarding_auth_view',
  onboardingAuthDone: 'onboarding_auth_done',
  onboarding_q1_view: 'onboarding_q1_view',
  onboarding_q2_view: 'onboarding_q2_view',
  onboarding_q3_view: 'onboarding_q3_view',
  onboarding_q4_view: 'onboarding_q4_view',
  onboarding_q5_view: 'onboarding_q5_view',
  onboarding_q6_view: 'onboarding_q6_view',
  onboarding_q7_view: 'onboarding_q7_view',
  onboarding_q8_view: 'onboarding_q8_view',
  onboarding_q9_view: 'onboarding_q9_view',
  onboarding_q10_view: 'onboarding_q10_view',
  onboarding_q11_view: 'onboarding_q11_view',
  onboarding_finish: 'onboarding_finish',
  onboarding_doMagicNow_view: 'onboarding_do_magic_now_view',
  onboardingScreenView: 'onboarding_screen_view',
  onboardingScreenDone: 'onboarding_screen_done',
  onboardingPersonalizationView: 'onboarding_personalization_view',
  outfitsSharingView: 'outfits_sharing_view',
  outfitSharingDone: 'outfit_sharing_done',
  onboardingColorTypeConfirmView: 'onboarding_color_type_confirm_view',
  onboardingColorTypeEdit: 'onboarding_color_type_edit',
  onboardingColorTypeEditRetakeSelfie: 'onboarding_color_type_edit_retake_selfie',
  onboardingColorTypeEditRetakeSelfieDone: 'onboarding_color_type_edit_retake_selfie_done',
  onboardingColorTypeEditSelectManualy: 'onboarding_color_type_edit_select_manualy',
  onboardingColorTypeEditSelectManualyDone: 'onboarding_color_type_edit_select_manualy_done',
  OBStyleGoal: 'onboarding_style_goal_view',
  OBTaskView: 'onboarding_orvelle_task_view',
  OBShoppingDepartment: 'onboarding_shopping_department_view',
  OBStyleFormulaView: 'onboarding_style_formula_view',
  OBStyleProfileView: 'onboarding_style_profile_view',
  OBBodyShape: 'onboarding_body_shape_view',
  OBHeight: 'onboarding_height_view',
  OBAgeGroup: 'onboarding_age_group_view',
  OBShoppingView: 'onboarding_shopping_view',
  OBBrands: 'onboarding_brands_view',
  OBShoppingType: 'onboarding_shopping_type_view',
  OBPlusSize: 'onboarding_shopping_size_type_view',
  OBPersonalizationView: 'onboarding_shopping_personalization_view',
  OBOutfitsWarmup: 'onboarding_outfits_warmup_view',
  OBOutfitsView: 'onboarding_outfits_view',
  OBWardrobeView: 'onboarding_wardrobe_view',
  OBAIStylistReady: 'onboarding_ai_stylist_ready_view',

  // Outfits
  outfitsView: 'outfits_view',
  mainClickOutfitsViewAll: 'main_click_outfits_view_all',
  outfitsClickOutfitItem: 'outfits_click_outfit_item',
  outfitsClickOutfit: 'outfits_click_outfit',
  outfitsClickEdit: 'outfits_click_edit',
  outfitsOutfitView: 'outfits_outfit_view',
  outfitsFilter: 'outfits_filter_', // + the look filter chosen
  outfitsFiltersView: 'outfits_filters_view',
  outfitsFiltersClickOccasion: 'outfits_filters_click_occasion',
  outfitsFiltersClickApply: 'outfits_filters_click_apply',
  outfitClickOutfitEdit: 'outfits_outfit_click_outfit_edit',
  outfitClickOutfitEditItem: 'outfits_outfit_click_outfit_edit_item',
  makeupViewAll: 'makeup_view_all',

  // Catalog and style-formula switches
  catalogMainView: 'catalog_main_view',
  catalogClickShopByStore: 'catalog_click_shop_by_store',
  catalogClickShopByColor: 'catalog_click_shop_by_color',
  catalogShopByCategory: 'catalog_shop_by_category_', // + the category's title in lower case
  catalogFiltersView: 'catalog_filters_view',
  catalogFsSwitchOn: 'catalog_fs_switch_on',
  catalogFsSwitchOff: 'catalog_fs_switch_off',
  styleFormulaItemOn: 'style_formula_item_on',
  styleFormulaItemOff: 'style_formula_item_off',
  styleFormulaModalClose: 'style_formula_modal_close',
  styleFormulaApply: 'style_formula_apply',
  styleFormulaView: 'style_formula_view',
  styleProfileView: 'style_profile_view',
  catalogWardrobeSwitchOn: 'catalog_wardrobe_switch_on',
  catalogWardrobeSwitchOff: 'catalog_wardrobe_switch_off',

  // AI stylist and item matching
  AIStylistMainView: 'AI_stylist_main_view',
  AIStylistAddItemStart: 'AI_stylist_add_item_start',
  AIStylistCameraView: 'AI_stylist_camera_view',
  imgFitView: 'img_fit_view',
  AIStylistPhotoSent: 'AI_stylist_photo_sent',
  AIStylistCategoriesSelected: 'item_categories_selected',
  AIStylistAddItemMatchView: 'AI_stylist_add_item_match_view',
  AIStylistMatchAddWardrobe: 'AI_stylist_match_add_wardrobe',
  AIStylistHistoryClick: 'AI_stylist_history_click',
  AIWebWidgetStoreView: 'AI_web_widget_store_view',
  AIWebWidgetAllView: 'AI_web_widget_all_view',
  AIV2StoreView: 'AI_stylist_select_store_view',
  AIWebWidgetAddWardrobe: 'AI_web_widget_add_wardrobe',
  AIWebWidgetCategorySelect: 'AI_web_widget_category_select',
  AIStylistHowToStyle: 'AI_stylist_how_to_style',
  AIStylistStoreView: 'AI_stylist_store_view',
  AIStylistCategoryView: 'AI_stylist_add_item_category_view',
  AIStylistMatchDone: 'AI_stylist_get_advice_match_done',
  addItemGalleryDone: 'add_item_gallery_done',
  addItemPreviewView: 'add_item_preview_view',
  addItemPreviewDone: 'add_item_preview_done',
  addItemToWardrobe: 'add_item_to_wardrobe',
  AIStylistShoppingAdviceView: 'AI_stylist_get_advice_view',
  AIChatMessageSent: 'AI_stylist_chat_message_send',
  AIStylistMatchCheckView: 'AI_stylist_match_check_view',
  AIChatMessageReceived: 'AI_stylist_chat_message_receive',
  AIChatView: 'AI_stylist_chat_view',

  // Wardrobe and item editing
  cardWithShotView: 'card_with_shot_view',
  wardrobeMainView: 'wardrobe_main_view',
  wardrobeAddItemPhotoStart: 'wardrobe_add_item_photo_start',
  wardrobeAddItemPhoto: 'wardrobe_add_item_photo',
  wardrobeAddItemPhotoSent: 'wardrobe_add_item_photo_sent',
  wardrobeAddItemCatSelect: 'wardrobe_add_item_cat_select',
  wardrobeAddItemCatalogView: 'wardrobe_add_item_catalog_view',
  wardrobeAddItemCatalogSelected: 'wardrobe_add_item_catalog_selected',
  wardrobeAddItemFinal: 'wardrobe_add_item_final',
  wardrobeMyItemsItemEdit: 'wardrobe_my_items_item_edit',
  myCollectionsView: 'my_collections_view',
  collectionItemView: 'collection_item_view',
  itemChangeTitle: 'item_change_title',
  itemChangeBrand: 'item_change_brand',
  itemChangeDescription: 'item_change_description',
  itemSaveChanges: 'item_save_changes',
  wardrobeItemRemove: 'wardrobe_item_remove',

  // Color profile and style type
  colorProfileView: 'color_profile_view',
  colorProfileDescriptionView: 'color_profile_description_view',
  colorProfilePaletteView: 'color_profile_palette_view',
  colorProfilePaletteSelect: 'color_profile_palette_select',
  colorProfileIndPaletteSelect: 'color_profile_ind_palette_select',
  styleTypeDescriptionView: 'style_type_description_view',
  SPRecommendationOpen: 'SP_recommendation_', // + the title key of the recommendation opened

  // Profile
  profileView: 'profile_view',
  profileAuthView: 'profile_auth_view',
  profileAuthDone: 'profile_auth_done',
  profileSettingsView: 'profile_settings_view',
  profileMyInfoView: 'profile_my_info_view',
  profileChangePassword: 'profile_change_password',
  profileSayThanks: 'profile_say_thanks',
  profileTermsOfService: 'profile_terms_of_service',
  profilePrivacyPolicy: 'profile_privacy_policy',
  profilePromoCodes: 'profile_promo_codes',
  promoCodes: 'promo_codes',
  promoCodeCard: 'promo_code_card',
  profileLogOut: 'profile_log_out',
  profileDeleteAccount: 'profile_delete_account',
  profileGoogleAuth: 'profile_google_auth',
  profileAppleAuth: 'profile_apple_auth',
  profileEmailAuth: 'profile_email_auth',
  profilePasswordRecovery: 'profile_password_recovery',
  profileRegistrationClose: 'profile-registration-close',

  // PS and the selfie analysis (magic)
  PSChangeManualView: 'PS_change_manual_view',
  PSChangeManualAuto: 'PS_change_manual_auto',
  magic_camera_view: 'magic_camera_view',
  magicAllowCameraAccessView: 'magic_allow_camera',
  magicCameraClickTakeSelfie: 'magic_take_selfie',
  magicErrorClickRetakeSelfie: 'magic_error_click_retake',
  magicErrorClickUseCurrent: 'magic_error_click_use_current',
  magicErrorClickBack: 'magic_error_click_back',
  magicScanFinishView: 'magic_scan_finish_view',
  magicIndividualPalleteView: 'magic_individual_pallete_view',
  magicFabricView: 'magic_fabric_view',
  magicPrintView: 'magic_print_view',
  magicBrandsView: 'magic_brands_view',
  magicItemsView: 'magic_items_view',
  magicResultView: 'magic_result_view',
  magic_upload_photo: 'magic_upload_photo',
  magic_analysing_finish_view: 'magic_analysing_finish_view',
  magic_outfits_view: 'magic_outfits_view',
  magic_error_view: 'magic_error_view',
  magic_unexpected_error_view: 'magic_unexpected_error_view',
  magic_userGuide_view: 'magic_user_guide_view',

  // Item view and style-formula edits
  ProductItemView: 'ProductItemView',
  ProductItemViewItem: 'item', // a parameter
  ProductItemViewScreen: 'screen', // a parameter
  ProfileLevelUp: 'Profile_Level_up',
  styleFormulaColorTypeEdit: 'style_formula_color_type_edit',
  styleFormulaStyleTypeEdit: 'style_formula_style_type_edit',
  styleTypeEditRetakeSelfieAndQuiz: 'style_formula_style_type_edit_retake_selfie_and_quiz',
  styleFormulaStyleTypeEditRetakeSelfieAndQuizDone: 'style_formula_style_type_edit_retake_selfie_and_quiz_done',
  styleFormulaStyleTypeEditSelectManualy: 'style_formula_style_type_edit_select_manualy',
  styleFormulaStyleTypeEditSelectManualyDone: 'style_formula_style_type_edit_select_manualy_done',

  // Profile sign-in and settings
  profileLogin: 'profile_login',
  profileLoginClose: 'profile_login_close',
  profileFeedback: 'profile_feedback',
  profile_settings_open_contact: 'profile_settings_open_contact',
  profileChangeAvatar: 'profile_change_avatar',

  // Closet challenge and e-mail import
  challengeOnboardingStarted: 'closet_challenge_onboarding_started',
  closetChallengeOnboardingFinished: 'closet_challenge_onboarding_finished',
  challengeStart: 'closet_challenge_start',
  closetChallengeDayCompleted: 'closet_challenge_day_completed',
  challengeFinish: 'closet_challenge_finish',
  challengeUploadStart: 'closet_challenge_upload_start',
  closetChallengeUploadCameraView: 'closet_challenge_upload_camera_view',
  challengeUploadSuccess: 'closet_challenge_upload_success',
  challengeNotificationSent: 'challenge_notification_sent',
  challengeNotificationFailed: 'challenge_notification_failed',
  wardrobeEmailSyncView: 'wardrobe_email_sync_view',
  wardrobeEmailSyncStart: 'wardrobe_email_sync_start',
  wardrobeEmailSyncCompleteSuccess: 'wardrobe_email_sync_complete_success',
  wardrobeEmailSyncCompleteFail: 'wardrobe_email_sync_complete_fail',
  wardrobeEmailSyncCompleteItemsPreview: 'wardrobe_email_sync_complete_items_preview',
  wardrobeEmailSyncCompleteItemsDone: 'wardrobe_email_sync_complete_items_done',

  // PWC
  PWCOutfitsView: 'PWC_outfits_view',
  PWCFinish: 'PWCFinish',

  // Registration
  RegistrationDone: 'Registration_done',
  profileRegister: 'profile_register',
  RegistrationProfileClose: 'profile_registration_close',
  RegistrationStart: 'RegistrationStart',
  RegistrationStartScreen: 'screen', // a parameter
  Registration: 'Registration',
  RestorePassSubmit: 'RestorePassSubmit',

  // SM
  SMWelcome: 'SM_Welcome',
  SMSelectCatalog: 'SM_Select_Catalog',
  SMStart: 'SM_Start',
  SMResultSameStyle: 'SM_Result_same_style',

  // Rating and season prompts
  AcceptAppRateModal: 'accept_app_rate_modal',
  QuitAppRateModal: 'quit_app_rate_modal',
  SeasonUpdateModal: 'season_update_modal_view',

  // ST, stories and the style guide
  StyleGuidePhotoSubmit: 'StyleGuidePhotoSubmit',
  StyleGuideTopicGoTo: 'StyleGuideTopicGoTo',
  StyleGuideTopicGoToTopic: 'topic', // a parameter

  // Sharing, banners, outfit categories and favorites
  toggleStyleFormulaBanner: 'toggle_style_formula_banner',
  trackingPermissionModalDone: 'tracking_permission_modal_done',
  OutfitSuggestionProfileFiltersSet: 'outfit_suggestion_flaw_done',
  likeOutfit: 'outfit_add_to_favorite',
  dislikeOutfit: 'outfit_dislike',
  removeLikeOutfit: 'outfit_remove_from_favorite',
  likeClothesItem: 'item_add_to_favorite',
  removeLikeClothesItem: 'item_remove_from_favorite',
  onPressHeartIcon: 'favorites_icon_click',
  favoritesView: 'favorites_screen_view',

  // Links, outfit feedback, search, reminders and diagnostics
  deeplinkOpen: 'deeplink_open',
  feedbackOutfitsMainView: 'feedback_outfits_main_view',
  feedbackOutfitsMainDone: 'feedback_outfits_main_done',
  feedbackOutfitsDetailedView: 'feedback_outfits_detailed_view',
  feedbackOutfitsDetailedDone: 'feedback_outfits_detailed_done',
  catalogItemSearch: 'catalog_item_search',
  screenshot_done: 'screenshot_done',
  uploadErrorView: 'upload_error_view',

  // Style course
  courseStart: 'course_start',
  courseTaskStart: 'course_task_start',
  courseColorTypeConfirmView: 'course_color_type_confirm_view',
  courseColorTypeConfirmDone: 'course_color_type_confirm_done',
  courseStyleTypeConfirmView: 'course_style_type_confirm_view',
  courseStyleTypeConfirmDone: 'course_style_type_confirm_done',
  courseTaskComplete: 'course_task_complete',
  courseComplete: 'course_complete',

  // Onboarding notification slide, body scan, quizzes, palette sharing, catalog filter, photo library
  onboardingNotificationView: 'onboarding_notification_view',
  onboardingNotificationViewV2: 'onboarding_notification_view_v2',
  onboardingNotificationDone: 'onboarding_notification_done',
  body_scan_onboarding: 'body_scan_onboarding',
  body_scan_camera_view: 'body_scan_camera_view',
  body_scan_photo1_done: 'body_scan_photo1_done',
  body_scan_photo2_done: 'body_scan_photo2_done',
  body_scan_complete: 'body_scan_complete',
  body_scan_error_view: 'body_scan_error_view',
  body_scan_start: 'body_scan_start',
  body_scan_weight_done: 'body_scan_weight_done',
  body_scan_mode_done: 'body_scan_mode_done',
  quiz_start: 'quiz_start',
  quiz_screen_view: 'quiz_screen_view',
  quiz_screen_done: 'quiz_screen_done',
  quiz_final: 'quiz_final',
  quiz_why_dont_like_outfit: 'quiz_why_dont_like_outfit',
  catalog_filter_view: 'catalog_filter_view',
  catalog_filter_applied: 'catalog_filter_applied',
} as const;

/** The event for each slide of the onboarding quiz, from the first on. */
export const OnboardingScreenSlideViewToEventsMap: readonly (string | undefined)[] = [
  AnalyticsEventsEnum.onboarding_q1_view,
  AnalyticsEventsEnum.onboarding_q2_view,
  AnalyticsEventsEnum.onboarding_q3_view,
  AnalyticsEventsEnum.onboarding_q4_view,
  AnalyticsEventsEnum.onboarding_q5_view,
  AnalyticsEventsEnum.onboarding_q6_view,
  AnalyticsEventsEnum.onboarding_q7_view,
  AnalyticsEventsEnum.onboarding_q8_view,
  AnalyticsEventsEnum.onboarding_q9_view,
  AnalyticsEventsEnum.onboarding_q10_view,
  AnalyticsEventsEnum.onboarding_q11_view,
];
