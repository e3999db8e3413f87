import { settings } from '@/settings';

/**
 * Agreed texts that no screen shows yet. They don't ship with the app. When a screen needs one, move it to texts/ in all
 * languages.
 */
export const spareEnglish = {
  // Common buttons and labels
  show: 'Show',

  // Home screen blocks and banners
  outfitsBadge: 'New',
  outfitsInspiration: 'Outfit inspiration',
  crowdfundingBanner_title: 'Own a piece of Orvelle',
  crowdfundingBanner_text: 'Do you like where we’re going? Invest in Orvelle and come along.',
  crowdfundingBanner_text2:
    'Please don’t invest unless you’re prepared to lose all the money you invest. This is a high risk investment',
  crowdfundingBanner_button: 'Learn more',

  // AI stylist titles
  chatTitle: 'Chat',

  // Failure messages
  connectionProblemPopUpText: "Oops, you've lost internet connection",
  connectionProblemPopUpText2: 'Slow internet connection. Please try again',
  connectionProblemPopUpText3: 'Something went wrong. Please try again',
  connectionWarn: 'Connection lost',

  // Style-formula banner, cards and blocks
  accuracy: 'Accuracy',
  styleFormulaCards_colorType: 'Color Type',
  styleFormulaCards_styleType: 'Style Type',

  // Changing the style type
  changeStyleTypeModal_button1: 'Retake Style Quiz',
  resultOptions_header: 'Doesn’t feel like you? There are three ways to refine your Style Type.',
  resultOptions_firstOption: 'Retake a selfie',
  resultOptions_secondOption: 'Retake Style Quiz',
  resultOptions_thirdOption: 'Select manually',
  resultOptions_triesLeftText: 'tries left',

  // Selfie instructions, camera permission and declined photo
  faceAnalysisCamera_lookInTheCamera: 'Look into the camera',
  advice: 'Advice',
  enableCamera: 'Please, allow camera usage',
  scanButton: 'Scan',
  take: 'Take photo',

  // Selfie analysis reveal and color re-analysis camera
  photoAnalysis_results: 'Results',
  photoAnalysis_replay: 'Replay',
  yourColors: 'Your colors',
  colorAnalysisCamera_title: 'Color Analysis',
  colorAnalysisCamera_scan: 'Scan your face',

  // Style-formula dialog, switches and invitations
  styleFormulaBlocks_wardrobeContent: 'Add items to your Closet, and we’ll suggest clothes that go with them',
  styleFormulaBlocks_wardrobeContentFilled: 'See clothes that go with the items in your Closet',
  styleFormula_start: 'Start',
  styleFormula_addItem: 'Add item',

  // Palette screens
  individualPaletteDescription: 'The natural colors of your eyes, skin, lips, and hair. Nothing suits you better.',
  colortypePaletteDescription: 'These colors suit your Color Type. Wear them on their own or mix them freely.',
  touchInstruction: 'Tap a color to shop it',
  individualPalette_header: 'Individual Palette',
  individualPalette_viewAll: 'View all',
  individualPalette_title: 'Individual Palette',
  individualPalette_palette: 'Palette',
  individualPalette_paletteDescription: 'The natural colors of your eyes, skin, lips, and hair',

  // Quiz result texts
  quizResults_done: 'Done',
  quizResults_amazing: 'Well done',
  quizResults_style_quiz: 'Style Quiz',
  quizResults_body_measurements: 'Body Measurements',
  quizResults_yourStyleProfile: 'Your Style Profile',
  quizResults_improvedBy: 'improved by',
  quizResults_quizChanged: 'Your Style Type has changed',
  quizResults_weUpdated: 'We’ve updated your Style Profile',
  quizResults_quizSame: 'Your result is the same',
  quizResults_styleSame: 'Your Style Type remains the same',
  quizResults_measurementsSet: 'Measurements saved',
  quizResults_measurementsSetMessage: 'Now we can suggest clothes that fit you better',
  quizResults_accuracy: 'Accuracy',
  quizResults_results: 'Results',
  style_quiz: 'Style Quiz',
  body_measurements: 'Body Measurements',
  improvedBy: 'improved by',

  // Style-type names
  styleType_gaminTitle: 'Gamin',
  styleType_dramaTitle: 'Dramatic',
  styleType_naturalTitle: 'Natural',
  styleType_romanticTitle: 'Romantic',
  styleType_gaminClassicTitle: 'Classic Gamin',
  styleType_dramaClassicTitle: 'Classic Dramatic',
  styleType_naturalClassicTitle: 'Classic Natural',
  styleType_romanticClassicTitle: 'Classic Romantic',
  styleType_dramaNaturalTitle: 'Dramatic Natural',
  styleType_gaminNaturalTitle: 'Gamin Natural',
  styleType_gaminDramaTitle: 'Gamin Dramatic',
  styleType_gaminRomanticTitle: 'Gamin Romantic',
  styleType_dramaRomanticTitle: 'Dramatic Romantic',
  styleType_romanticNaturalTitle: 'Romantic Natural',

  // Color-type results and comparison
  colorTypePaletteAdvanced: 'Advanced Color Palette',
  individualPaletteDesc:
    'The natural colors of your eyes, skin, lips, and hair. Repeat them in your clothes and makeup.',
  viewColors: 'View colors',
  colorAnalysisResult_description: 'These are the colors that suit you',
  colorAnalysisResult_equalDescription: 'Congratulations! Your Color Type has been determined with 100% accuracy.',
  colorAnalysisResult_cardDescription: 'Your Color Type',

  // Style-formula set-up, edit, progress and element texts
  pageTitle: 'Style Formula',
  paragraph:
    'Your Style Formula brings together your Color, Style, and Body types, so everything we suggest suits you.',
  styleFormula_pageTitle: 'Style Formula',
  styleFormula_paragraph:
    'Your Style Formula brings together your Color, Style, and Body types, so everything we suggest suits you.',
  styleFormulaCards_bodyType: 'Body Type',
  setUpStyleFormula_title: 'Set up your Style Formula',
  setUpStyleFormula_text: 'Three steps, and we’ll know what suits you.',
  setUpStyleFormula_title1: 'Color Type',
  setUpStyleFormula_title2: 'Style Type',
  setUpStyleFormula_title3: 'Body Type',
  setUpStyleFormula_title4: 'Preferences',
  setUpStyleFormula_title5: 'Closet',
  setUpStyleFormula_description1: 'Take a selfie and see which colors suit you.',
  setUpStyleFormula_description2: 'Take the Style Quiz and see which prints and fabrics suit you.',
  setUpStyleFormula_description3: 'Add your measurements and see which shapes flatter you.',
  setUpStyleFormula_buttonText1: 'Take a selfie',
  setUpStyleFormula_buttonText3: 'Add measurements',
  howStyleFormulaWorks_text1: 'Style Formula consists of four elements:',
  howStyleFormulaWorks_element1: 'Color',
  howStyleFormulaWorks_element2: 'Print',
  howStyleFormulaWorks_element3: 'Fabric',
  howStyleFormulaWorks_element4: 'Shape',
  howStyleFormulaWorks_text2: 'We’ll tell you if an item matches your Style Formula and your Closet',
  updateStyleFormulaModal_navbar: 'Style Formula',
  updateStyleFormulaModal_button1: 'Update',
  updateStyleFormulaModal_button2: 'Reset',
  updateStyleFormulaModal_title1: 'Update your Style Formula',
  updateStyleFormulaModal_text1: 'Retake your selfie or the Style Quiz to refine your result',
  updateStyleFormulaModal_title2: 'Reset your Style Formula',
  updateStyleFormulaModal_text2: 'Clear your results and start fresh',
  updateStyleFormulaModal_deleteAccount: 'Delete Account',
  updateStyleFormulaModal_deleteAccountDesc:
    'Are you sure you want to delete your account? This will permanently erase your account.',
  updateStyleFormulaModal_deleteOption: 'Delete',
  updateStyleFormulaModal_cancelOption: 'Cancel',
  updateStyleFormulaModal_resetFormula: 'Reset Style Formula',
  updateStyleFormulaModal_resetFormulaDesc: 'Would you like to reset your style formula?',
  updateStyleFormulaModal_generalError: 'An unknown error has occured, please, try again later',
  completeYourStyle_title1: 'Complete your',
  completeYourStyle_title2: 'Style Profile',
  styleFormulaElements_card1: 'Color',
  styleFormulaElements_card3: 'Fabric',
  styleFormulaElements_card4: 'Shape',

  // Analysis result summary
  description: 'Description',
  styleGuide: 'Style Guide',
  shop: 'Shop',
  looks: 'Outfits',
  feedback: 'Send feedback',
  palette: 'Palette',

  // Gender and height
  genderTitle: 'Your gender',
  bodyTypeTitle: 'Your Body Type',
  heightTitle: 'Your height',

  // Length units
  smShort: 'cm',

  // Catalog preferences of the style formula
  configurations_preferences: 'Preferences',

  // Style-course steps
  explore_selectItem: 'Select item',
  explore_continue: 'Continue',

  // Closet challenge, the daily outfit check-in
  closetChallenge_title1: 'Closet Challenge',
  closetChallenge_digitize: 'Digitize your Closet',
  closetChallenge_captureOutfitShort: 'Snap today’s outfit',
  captureOutfit: 'Capture your outfit',
  digitizeCloset: 'Digitize your Closet',
  allowNotifications: 'Allow notifications',
  skipForNow: 'Skip for now',

  // Outfit lists, filters, loaders and recommendations
  filter_all: 'All',
  filter_colorType: 'Color Type',
  outfitsEmptyCard_title: 'No outfits yet',
  outfitsEmptyCard_cardTitle: 'Add item',
  outfitsEmptyCard_text: 'Add a few items, and your outfits will appear here',

  // Catalog screens, filters and search
  myStyleInvitation: 'Take the Personal Style consultation to see what clothes suit you',
  passMyStyle: 'Personal style',
  filters_myStyleInvitation: 'Take the Personal Style consultation to see what clothes suit you',
  filters_figureAndFitInvitation: 'Take the Figure and Fit consultation to see the clothes that fits your figure',
  filters_passMyStyle: 'Personal style',
  filters_passFigureAndFit: 'Figure and Fit',
  vcatalogTypeUsual: 'Regular',
  filtersSection_catalogTypePlusSize: 'Plus-size',
  new: 'New',
  filtersScreen_sorting: 'Sorting',
  filtersScreen_pricetear: 'Price tier',
  filtersScreen_other: 'Other',
  shopByPartner: 'Shop by store',
  shopByStyleFormula: 'Shop by Style Formula',
  shopOurPartners: 'Shop our partners',
  shoppingAssistant: 'Shopping Assistance',
  shopByOccasion: 'Shop by occasion',

  // Onboarding slides
  onboarding_alert: `Something went wrong. Please contact us ${settings.supportEmail}, or try again later.`,
  first: 'Hi, I’m your AI Stylist. Let’s find out what suits you.',
  lastSlideOnboarding_title: 'You’re all set. Let’s see what suits you.',
  slidesStrings_head1: 'Set up your Style Formula',
  slidesStrings_head2: 'Set up your Shop',
  slidesStrings_head3: 'Set up your Wardrobe',

  // Suits-me card
  suitMeImageFitTitle: 'Adjust your photo',

  // Wardrobe screens, item lists and item editing
  bottom: 'Bottom',
  top: 'Top',
  myShots: 'My Shots',
  wardrobeMain_todaysOutfits: "Today's outfits",
  wardrobeMain_title: 'My Closet',
  wardrobeMain_subtitle: 'Add your items and get outfits with them',
  tops: 'Tops',
  bottoms: 'Bottoms',
  shoes: 'Shoes',
  addTitle: 'Add title',
  addBrand: 'Add brand',
  addDescription: 'Add description',
  category: 'Category',

  // Sign-in and registration
  signUp: 'sign up',
  logIn: 'log in',
  logInCapitalized: 'Log in',
  continueWith: 'Continue with',

  // Intro screen and terms consent
  introductionScreen_description2: 'Your personal AI Stylist, always with you',
  introductionScreen_description3:
    'Take a selfie and answer a few questions. We’ll show you the colors, shapes, and outfits that suit you.',

  // Onboarding results
  yourBodyTypeGuide: 'YOUR BODY TYPE GUIDE',
  lotsOfPersonalOutfits: '1000+ PERSONALIZED OUTFITS',
  sfOutfits: 'Style Formula Outfits',

  // Rating prompt
  askToRate_rightButton: 'Yes',
  askToRate_leftButton: 'No',
  how_can_we_improve: 'How can we improve?',
  let_us_know_what_wrong: 'Let us know what went wrong',
  leave_feedback: 'Leave feedback',

  // Photo source sheet
  chooseFromLibrary: 'Choose from library',
  selectPhotoTitle: 'Select photo',

  // Profile tab and settings
  help: 'Help',

  // Adding items
  text_search: 'Text search',
  gallery: 'Gallery',
  searchPage_placeholder: 'Zara black t-shirt',
  tipBanner_howToAdd: 'How to add items',
  tipBanner_byNumber: 'Search by item number: ',
  tipBanner_desc2: 'You’ll find the item number on the label or on the store’s website.',

  // Match display of an item
  addItems: 'Add own items to see matches',
  noWardrobe: 'No Closet items match',
  oneItem: '1 item',
  fromWardrobe: 'from your Closet',

  // Shopping advice
  shoppingAdviceScreen_selectItem: 'Select an Item to proceed',
  shoppingAdviceScreen_continue: 'CONTINUE',

  // Web-shop guide and tips
  shopWithStylistTip_text3: 'Tap the hanger to check an item',

  // Wardrobe progress banner
  wardrobeUploadedItemsBanner_uploadYourOwn: 'Upload your own items',
  wardrobeUploadedItemsBanner_getItemsYouOwn: 'Add items you own to get daily outfit ideas',

  // Registration, e-mail sign-in messages and e-mail confirmation
  introPrivacyPolicy_terms1: 'I agree to the ',
  introPrivacyPolicy_terms2: 'Terms and Conditions',
  introPrivacyPolicy_terms3: ' and ',
  introPrivacyPolicy_terms4: 'Privacy Policy',
  yourName: 'Your name',
  createAccount: 'Create account',
  socialLogin: 'Or continue with',
  iConfirm: 'I confirm that I’m over 18',
  iAgree: 'I agree to the',
  terms: 'Terms and Conditions',
  privacy: 'Privacy Policy',
  navRulesTitle: 'Terms and Conditions',
  allFieldsRequired: 'Please fill in all fields',
  emailConfirmation: 'Confirm your email',
  emailConfirmationDescription: 'Open the link we’ve sent to your email',
  registration: 'Sign up',
  successfullRegistration: 'You’re signed up',
  nicknameRequired: 'Please enter your name',

  // Body measurements card
  addYourMeasurements_header: 'Add your Measurements',
  addYourMeasurements_headerEdit: 'Edit your Measurements',
  addYourMeasurements_title1: 'Enter them yourself',
  addYourMeasurements_title2: 'Use your camera',
  addYourMeasurements_text2: 'A few minutes',
  addYourMeasurements_button1: 'Start',
  addYourMeasurements_button2: 'Take photos',

  // Item advice entry points and the match word
  adviceBanner_check: 'Check if the item is a Match',

  // Style-type retake slides
  slide2_title: 'Which shape best\ndescribes your body?',
  slide2_text: 'This will help us to find clothes\nthat best suit your body type',

  // Clothing detection on photos
  itemsDetectionScreen_loadingTitleSingle: 'Analyzing your photos... 1/1',

  // Catalog: stores, preferences and filters
  shopWithYou_shoppingAssistant: 'Shopping Assistance',
  shopWithYou_text: 'Your AI Stylist goes shopping with you',
  shopYourFormula_text: 'All items sorted by your Color type, Style type, Body type, and Preferences',
  sort: 'Sort',
  myStyle: 'My style',
  colors: 'Colors',
  priceTier: 'Price tier',
  catalogType: 'Catalog type',
  shopByStore: 'Shop by store',

  // Change color type dialog
  changeColorTypeModal_button1: 'Retake a selfie',

  // Profile: version line, photo sheet and season filter
  profileV2_cancel: 'Cancel',

  // Selfie instruction slides
  photoInstructionSlides_buttonCT: 'Take a selfie',
  takePhotoInstruction_title1_color: 'Your colors show best',
  slide1WhiteSheet_title1: 'Use a white',
  slide1WhiteSheet_title2: 'sheet of paper',
  slide1WhiteSheet_text1: 'It helps us balance the light.',
  slide1WhiteSheet_text2: 'That makes your result more accurate.',
  slide1WhiteSheet_subtitle1: 'Hold a white sheet of paper',
  slide1WhiteSheet_subtitle2: 'in front of you',
  whiteSheetInstructionSlides_slide1Title1: 'Let’s retake',
  whiteSheetInstructionSlides_slide1Title2: 'your selfie',
  whiteSheetInstructionSlides_slide1Text1: 'This time with a white sheet of paper.',
  whiteSheetInstructionSlides_slide1Text2: 'It helps us balance the light.',
  videoInstructionData_button: 'Next',

  // Onboarding, built-in third version
  identifyPersonalStyleType_title: 'Let’s identify your personal color and style type',
  identifyPersonalStyleType_subtitle: 'We analyze your complexion and facial features',
  outfits_title: 'Outfits made for you',
  outfits_descriptions: 'New ideas every day, all in your Style Formula',
  outfits_more: 'more',
  personalizedRecommendations_title: 'You’re in good company',
  personalizedRecommendations_descriptions:
    "As it turns out, 64% of you would also like to get personalized style recommendations. And with Orvelle, we've helped millones of women to look and feel amazing, achieve their goals and shop smarter.",
  onboardingV3_head1: 'Set up your Style Formula',
  onboardingV3_head2: 'Set up your Shop',
  onboardingV3_head3: 'Set up your Wardrobe',
  returnInfo_title: 'Did you know that...?',
  returnInfo_descriptions:
    "76% of purchased clothes are returned? And of these, half are due to not suiting a person's appearance.",
  preSelfieTitle: 'Time for your selfie',
  onboardingV3_head4: 'You’re all set',
  personalFigureGuide: 'Your Body Type guide',

  // Onboarding quiz custom slides
  onboarding_revealResultsTitle: 'Your results are ready',
  onboarding_photo_title: 'Thinking of buying something?',
  analyzingSlide_commentTitle: 'Good to know',
  analyzingSlide_comment: 'Getting dressed is easier when you know what suits you.',
  analyzingSlide_author: 'Your AI Stylist',
  looksSet_title: 'Your outfits are ready',
  looksSet_desc: 'One item, several ways to wear it',

  // Color analysis outcomes and errors
  colorAnalysisResult_text1: 'Thank you for retaking your selfie.',

  // Adding clothing items
  addItemsWithCards_searchTitle: 'Search by description',
  addItemsWithCards_placeholder: 'Zara black t-shirt',
  addItemsWithCards_usingPhoto: 'or using photo',
  addItemsWithCards_takeNew: 'Take new',

  // Match results and how matching works
  shotMatchElements_noFit: 'Not a match',
  shotMatchElements_noWardrobe: 'No Closet items match',
  shotMatchElements_addItems: 'Add own items to see matches',
  shotMatchElements_checking: 'Checking your style match...',
  shotMatchElements_checkingWardrobe: 'Checking your Closet...',
  aiStylistV2HintBanner_title: 'AI Stylist',
  aiStylistV2HintBanner_description: 'Send me a photo of any item, and I’ll tell you if it suits you',
  aiStylistV2HintBanner_buttonText: 'Try now',
  matchText_matchWith2: 'from your Closet',
  matchText_doesNotMatch2: '',
  matchesFromAIStylist: 'Matches from AI Stylist',
  matchesByStores: 'Matches by store',

  // Chat
  chat_catalogFromWardrobe: 'Pair with my Closet item',
  chat_catalogFromStyle: 'In my Style Formula',
  chatSuggestion_title: 'Suggested questions',
  chatIntro_title: 'Hi, I’m your personal AI Stylist!',
  adoptionSuggestion_outfitsBannerTitle: 'Message AI Stylist to get outfit ideas',

  // Body photos and measurements
  bodyAnalysis_title: 'Body analysis',
  bodyAnalysis_text1: 'Take a front photo and a side photo.',
  bodyAnalysis_text2: 'We’ll work out your measurements from them.',

  // Sign-in, password and account details
  passwordReset: 'Recover your password',
  restoreDescription: 'Enter your email, and we’ll send you a link to reset your password',

  // Tab bar
  notBuiltYet: 'Coming soon',

  // AI-stylist service cards
  aIStylistV2_check: 'Check a match',
  aIStylistV2_checkDesc: 'See if an item suits you and your Closet',
  aIStylistV2_adviceDesc: 'Ask about any item before you buy it',
  aIStylistV2_style: 'Style your items',
  aIStylistV2_styleDesc: 'Get outfits for any item you own',
  aIStylistV2_similar: 'Find similar',
  aIStylistV2_similarDesc: 'See more items in the same style',
  aIStylistV2_chat: 'Chat with AI Stylist',
  aIStylistV2_chatDesc: 'Ask me any Style question',
  aIStylistV2_title: 'AI Stylist',

  // Closet notices
  removedFromWardrobe: 'Removed from closet',

  // Feedback and contacts
  feedback_feedbackContact: 'We may answer you by email',
  feedback_leaveContact: 'Leave your email if you’d like an answer',

  // Color-type description view
  descriptionTitle: 'Description',
  methodTitle: 'Method',

  // Profile and settings
  account: 'Account',
  accountDescription: 'Your name, email, and password',
  language: 'Language',
  helpAndFeedback: 'Help and feedback',
  feedbackDescription: 'Tell us what you think',
  sendFeedback: 'Send feedback',
  promo: 'Promo codes',
  shareApp: 'Share the app',

  // Selfie rejection reasons
  tilt: 'Head tilted. Keep your head in a straight position.',
  turn: 'Head turned. Look straight at the camera.',
  lowerYourHead: 'Lower your head a little',
  raiseYourHead: 'Raise your head a little',
  turnHeadStraight: 'Look straight at the camera',
};

/** What each other language holds: the English keys, and two that English has no text for. */
export type SpareTexts = Record<keyof typeof spareEnglish | 'outfitsForYou' | 'yourStyleProfile', string>;
