import { settings } from '@/settings';
import type { SpareTexts } from './en_US';

/** The same in German. */
export const spareGerman = {
  // Common buttons and labels
  show: 'Anzeigen',

  // Home screen blocks and banners
  outfitsBadge: 'Neu',
  outfitsInspiration: 'Outfit-Inspiration',
  crowdfundingBanner_title: 'Dein Anteil an Orvelle',
  crowdfundingBanner_text: 'Gefällt dir, wohin die Reise geht? Investiere in Orvelle und komm mit.',
  crowdfundingBanner_text2:
    'Investiere nur, wenn du den Verlust deines gesamten Geldes verkraften kannst. Diese Anlage ist mit einem hohen Risiko verbunden.',
  crowdfundingBanner_button: 'Mehr erfahren',

  // AI stylist titles
  chatTitle: 'Chat',

  // Failure messages
  connectionProblemPopUpText: 'Hoppla, deine Internetverbindung ist weg',
  connectionProblemPopUpText2: 'Langsame Internetverbindung. Bitte versuch es noch mal.',
  connectionProblemPopUpText3: 'Etwas ist schiefgelaufen. Bitte versuch es noch mal.',
  connectionWarn: 'Verbindung unterbrochen',

  // Style-formula banner, cards and blocks
  accuracy: 'Genauigkeit',
  styleFormulaCards_colorType: 'Farbtyp',
  styleFormulaCards_styleType: 'Stiltyp',

  // Changing the style type
  changeStyleTypeModal_button1: 'Stilquiz wiederholen',
  resultOptions_header: 'Erkennst du dich nicht wieder? Es gibt drei Wege, deinen Stiltyp zu verfeinern.',
  resultOptions_firstOption: 'Neues Selfie machen',
  resultOptions_secondOption: 'Stilquiz wiederholen',
  resultOptions_thirdOption: 'Selbst auswählen',
  resultOptions_triesLeftText: 'Versuche übrig',

  // Selfie instructions, camera permission and declined photo
  faceAnalysisCamera_lookInTheCamera: 'Schau in die Kamera',
  advice: 'Tipp',
  enableCamera: 'Bitte erlaube den Zugriff auf die Kamera',
  scanButton: 'Scannen',
  take: 'Foto machen',

  // Selfie analysis reveal and color re-analysis camera
  photoAnalysis_results: 'Ergebnisse',
  photoAnalysis_replay: 'Noch mal abspielen',
  yourColors: 'Deine Farben',
  colorAnalysisCamera_title: 'Farbanalyse',
  colorAnalysisCamera_scan: 'Gesicht scannen',

  // Style-formula dialog, switches and invitations
  styleFormulaBlocks_wardrobeContent: 'Füge Teile zu deinem Kleiderschrank hinzu, und wir zeigen dir, was dazu passt',
  styleFormulaBlocks_wardrobeContentFilled: 'Sieh dir Kleidung an, die zu den Teilen in deinem Kleiderschrank passt',
  styleFormula_start: 'Starten',
  styleFormula_addItem: 'Teil hinzufügen',

  // Palette screens
  individualPaletteDescription: 'Die natürlichen Farben deiner Augen, Haut, Lippen und Haare. Nichts steht dir besser.',
  colortypePaletteDescription:
    'Diese Farben passen zu deinem Farbtyp. Trag sie einzeln oder kombiniere sie, wie du magst.',
  touchInstruction: 'Tippe auf eine Farbe, um sie zu shoppen',
  individualPalette_header: 'Persönliche Palette',
  individualPalette_viewAll: 'Alle ansehen',
  individualPalette_title: 'Persönliche Palette',
  individualPalette_palette: 'Palette',
  individualPalette_paletteDescription: 'Die natürlichen Farben deiner Augen, Haut, Lippen und Haare',

  // Quiz result texts
  quizResults_done: 'Fertig',
  quizResults_amazing: 'Gut gemacht',
  quizResults_style_quiz: 'Stilquiz',
  quizResults_body_measurements: 'Körpermaße',
  quizResults_yourStyleProfile: 'Dein Stilprofil',
  quizResults_improvedBy: 'verbessert um',
  quizResults_quizChanged: 'Dein Stiltyp hat sich geändert',
  quizResults_weUpdated: 'Wir haben dein Stilprofil aktualisiert',
  quizResults_quizSame: 'Dein Ergebnis ist gleich geblieben',
  quizResults_styleSame: 'Dein Stiltyp bleibt gleich',
  quizResults_measurementsSet: 'Maße gespeichert',
  quizResults_measurementsSetMessage: 'Jetzt können wir dir Kleidung vorschlagen, die besser sitzt',
  quizResults_accuracy: 'Genauigkeit',
  quizResults_results: 'Ergebnisse',
  style_quiz: 'Stilquiz',
  body_measurements: 'Körpermaße',
  improvedBy: 'verbessert um',

  // Style-type names
  styleType_gaminTitle: 'Gamine',
  styleType_dramaTitle: 'Dramatisch',
  styleType_naturalTitle: 'Natürlich',
  styleType_romanticTitle: 'Romantisch',
  styleType_gaminClassicTitle: 'Klassisch-gamine',
  styleType_dramaClassicTitle: 'Klassisch-dramatisch',
  styleType_naturalClassicTitle: 'Klassisch-natürlich',
  styleType_romanticClassicTitle: 'Klassisch-romantisch',
  styleType_dramaNaturalTitle: 'Dramatisch-natürlich',
  styleType_gaminNaturalTitle: 'Natürlich-gamine',
  styleType_gaminDramaTitle: 'Dramatisch-gamine',
  styleType_gaminRomanticTitle: 'Romantisch-gamine',
  styleType_dramaRomanticTitle: 'Romantisch-dramatisch',
  styleType_romanticNaturalTitle: 'Romantisch-natürlich',

  // Color-type results and comparison
  colorTypePaletteAdvanced: 'Erweiterte Farbpalette',
  individualPaletteDesc:
    'Die natürlichen Farben deiner Augen, Haut, Lippen und Haare. Greif sie bei Kleidung und Make-up auf.',
  viewColors: 'Farben ansehen',
  colorAnalysisResult_description: 'Das sind die Farben, die dir stehen',
  colorAnalysisResult_equalDescription: 'Glückwunsch! Dein Farbtyp ist zu 100\u00a0% genau bestimmt.',
  colorAnalysisResult_cardDescription: 'Dein Farbtyp',

  // Style-formula set-up, edit, progress and element texts
  pageTitle: 'Stilformel',
  paragraph:
    'Deine Stilformel verbindet deinen Farb-, Stil- und Figurtyp. So passt alles zu dir, was wir dir vorschlagen.',
  styleFormula_pageTitle: 'Stilformel',
  styleFormula_paragraph:
    'Deine Stilformel verbindet deinen Farb-, Stil- und Figurtyp. So passt alles zu dir, was wir dir vorschlagen.',
  styleFormulaCards_bodyType: 'Figurtyp',
  setUpStyleFormula_title: 'Richte deine Stilformel ein',
  setUpStyleFormula_text: 'Drei Schritte, und wir wissen, was dir steht.',
  setUpStyleFormula_title1: 'Farbtyp',
  setUpStyleFormula_title2: 'Stiltyp',
  setUpStyleFormula_title3: 'Figurtyp',
  setUpStyleFormula_title4: 'Vorlieben',
  setUpStyleFormula_title5: 'Kleiderschrank',
  setUpStyleFormula_description1: 'Mach ein Selfie und sieh, welche Farben dir stehen.',
  setUpStyleFormula_description2: 'Mach das Stilquiz und sieh, welche Prints und Stoffe dir stehen.',
  setUpStyleFormula_description3: 'Füge deine Maße hinzu und sieh, welche Formen dir schmeicheln.',
  setUpStyleFormula_buttonText1: 'Selfie machen',
  setUpStyleFormula_buttonText3: 'Maße hinzufügen',
  howStyleFormulaWorks_text1: 'Die Stilformel besteht aus vier Elementen:',
  howStyleFormulaWorks_element1: 'Farbe',
  howStyleFormulaWorks_element2: 'Print',
  howStyleFormulaWorks_element3: 'Stoff',
  howStyleFormulaWorks_element4: 'Form',
  howStyleFormulaWorks_text2: 'Wir sagen dir, ob ein Teil zu deiner Stilformel und deinem Kleiderschrank passt',
  updateStyleFormulaModal_navbar: 'Stilformel',
  updateStyleFormulaModal_button1: 'Aktualisieren',
  updateStyleFormulaModal_button2: 'Zurücksetzen',
  updateStyleFormulaModal_title1: 'Aktualisiere deine Stilformel',
  updateStyleFormulaModal_text1: 'Mach ein neues Selfie oder wiederhole das Stilquiz für ein genaueres Ergebnis',
  updateStyleFormulaModal_title2: 'Setz deine Stilformel zurück',
  updateStyleFormulaModal_text2: 'Lösche deine Ergebnisse und fang neu an',
  updateStyleFormulaModal_deleteAccount: 'Konto löschen',
  updateStyleFormulaModal_deleteAccountDesc:
    'Möchtest du dein Konto wirklich löschen? Das lässt sich nicht rückgängig machen.',
  updateStyleFormulaModal_deleteOption: 'Löschen',
  updateStyleFormulaModal_cancelOption: 'Abbrechen',
  updateStyleFormulaModal_resetFormula: 'Stilformel zurücksetzen',
  updateStyleFormulaModal_resetFormulaDesc: 'Möchtest du deine Stilformel zurücksetzen?',
  updateStyleFormulaModal_generalError: 'Ein unbekannter Fehler ist aufgetreten. Bitte versuch es später noch mal.',
  completeYourStyle_title1: 'Vervollständige dein',
  completeYourStyle_title2: 'Stilprofil',
  styleFormulaElements_card1: 'Farbe',
  styleFormulaElements_card3: 'Stoff',
  styleFormulaElements_card4: 'Form',

  // Analysis result summary
  description: 'Beschreibung',
  styleGuide: 'Stil-Guide',
  shop: 'Shop',
  looks: 'Outfits',
  feedback: 'Feedback senden',
  palette: 'Palette',

  // Gender and height
  genderTitle: 'Dein Geschlecht',
  bodyTypeTitle: 'Dein Figurtyp',
  heightTitle: 'Deine Körpergröße',

  // Length units
  smShort: 'cm',

  // Catalog preferences of the style formula
  configurations_preferences: 'Vorlieben',

  // Style-course steps
  explore_selectItem: 'Teil auswählen',
  explore_continue: 'Weiter',

  // Closet challenge, the daily outfit check-in
  closetChallenge_title1: 'Kleiderschrank-Challenge',
  closetChallenge_digitize: 'Digitalisiere deinen Kleiderschrank',
  closetChallenge_captureOutfitShort: 'Fotografiere dein Outfit von heute',
  captureOutfit: 'Fotografiere dein Outfit',
  digitizeCloset: 'Digitalisiere deinen Kleiderschrank',
  allowNotifications: 'Mitteilungen erlauben',
  skipForNow: 'Jetzt überspringen',

  // Outfit lists, filters, loaders and recommendations
  filter_all: 'Alle',
  filter_colorType: 'Farbtyp',
  outfitsEmptyCard_title: 'Noch keine Outfits',
  outfitsEmptyCard_cardTitle: 'Teil hinzufügen',
  outfitsEmptyCard_text: 'Füge ein paar Teile hinzu, dann erscheinen hier deine Outfits',

  // Catalog screens, filters and search
  myStyleInvitation: 'Mach die persönliche Stilberatung und finde heraus, welche Kleidung dir steht',
  passMyStyle: 'Zur Stilberatung',
  filters_myStyleInvitation: 'Mach die persönliche Stilberatung und finde heraus, welche Kleidung dir steht',
  filters_figureAndFitInvitation:
    'Mach die Beratung „Figur & Passform“ und finde heraus, welche Kleidung zu deiner Figur passt',
  filters_passMyStyle: 'Zur Stilberatung',
  filters_passFigureAndFit: 'Figur & Passform',
  vcatalogTypeUsual: 'Regulär',
  filtersSection_catalogTypePlusSize: 'Plus Size',
  new: 'Neu',
  filtersScreen_sorting: 'Sortierung',
  filtersScreen_pricetear: 'Preisklasse',
  filtersScreen_other: 'Sonstiges',
  shopByPartner: 'Nach Shops stöbern',
  shopByStyleFormula: 'Nach Stilformel shoppen',
  shopOurPartners: 'Bei unseren Partnern shoppen',
  shoppingAssistant: 'Shopping-Beratung',
  shopByOccasion: 'Nach Anlass shoppen',

  // Onboarding slides
  onboarding_alert: `Etwas ist schiefgelaufen. Bitte schreib uns an ${settings.supportEmail} oder versuch es später noch mal.`,
  first: 'Hi, ich bin dein KI-Stylist. Finden wir heraus, was dir steht.',
  lastSlideOnboarding_title: 'Alles bereit. Jetzt zeigen wir dir, was dir steht.',
  slidesStrings_head1: 'Richte deine Stilformel ein',
  slidesStrings_head2: 'Richte deinen Shop ein',
  slidesStrings_head3: 'Richte deinen Kleiderschrank ein',

  // Suits-me card
  suitMeImageFitTitle: 'Foto anpassen',

  // Wardrobe screens, item lists and item editing
  bottom: 'Unterteil',
  top: 'Top',
  myShots: 'Meine Fotos',
  wardrobeMain_todaysOutfits: 'Outfits von heute',
  wardrobeMain_title: 'Mein Kleiderschrank',
  wardrobeMain_subtitle: 'Füge deine Teile hinzu und bekomm Outfits damit',
  tops: 'Tops',
  bottoms: 'Unterteile',
  shoes: 'Schuhe',
  addTitle: 'Titel hinzufügen',
  addBrand: 'Marke hinzufügen',
  addDescription: 'Beschreibung hinzufügen',
  category: 'Kategorie',

  // Sign-in and registration
  signUp: 'registrieren',
  logIn: 'anmelden',
  logInCapitalized: 'Anmelden',
  continueWith: 'Weiter mit',

  // Intro screen and terms consent
  introductionScreen_description2: 'Dein persönlicher KI-Stylist, immer dabei',
  introductionScreen_description3:
    'Mach ein Selfie und beantworte ein paar Fragen. Wir zeigen dir, welche Farben, Formen und Outfits dir stehen.',

  // Onboarding results
  yourBodyTypeGuide: 'DEIN FIGURTYP-GUIDE',
  lotsOfPersonalOutfits: 'ÜBER 1000\u00a0PERSÖNLICHE OUTFITS',
  sfOutfits: 'Stilformel-Outfits',

  // Rating prompt
  askToRate_rightButton: 'Ja',
  askToRate_leftButton: 'Nein',
  how_can_we_improve: 'Was können wir besser machen?',
  let_us_know_what_wrong: 'Sag uns, was nicht geklappt hat',
  leave_feedback: 'Feedback geben',

  // Photo source sheet
  chooseFromLibrary: 'Aus Galerie wählen',
  selectPhotoTitle: 'Foto auswählen',

  // Profile tab and settings
  help: 'Hilfe',

  // Adding items
  text_search: 'Textsuche',
  gallery: 'Galerie',
  searchPage_placeholder: 'Zara T-Shirt schwarz',
  tipBanner_howToAdd: 'So fügst du Teile hinzu',
  tipBanner_byNumber: 'Nach Artikelnummer suchen: ',
  tipBanner_desc2: 'Die Artikelnummer steht auf dem Etikett oder auf der Website des Shops.',

  // Match display of an item
  addItems: 'Füge eigene Teile hinzu, um Treffer zu sehen',
  noWardrobe: 'Kein Treffer im Kleiderschrank',
  oneItem: '1\u00a0Teil',
  fromWardrobe: 'aus deinem Kleiderschrank',

  // Shopping advice
  shoppingAdviceScreen_selectItem: 'Wähle ein Teil aus',
  shoppingAdviceScreen_continue: 'WEITER',

  // Web-shop guide and tips
  shopWithStylistTip_text3: 'Tippe auf den Kleiderbügel, um ein Teil zu checken',

  // Wardrobe progress banner
  wardrobeUploadedItemsBanner_uploadYourOwn: 'Lade deine eigenen Teile hoch',
  wardrobeUploadedItemsBanner_getItemsYouOwn: 'Füge eigene Teile hinzu und bekomm jeden Tag Outfit-Ideen',

  // Registration, e-mail sign-in messages and e-mail confirmation
  introPrivacyPolicy_terms1: 'Ich akzeptiere die ',
  introPrivacyPolicy_terms2: 'Nutzungsbedingungen',
  introPrivacyPolicy_terms3: ' und die ',
  introPrivacyPolicy_terms4: 'Datenschutzerklärung',
  yourName: 'Dein Name',
  createAccount: 'Konto erstellen',
  socialLogin: 'Oder weiter mit',
  iConfirm: 'Ich bestätige, dass ich über 18\u00a0bin',
  iAgree: 'Ich akzeptiere die',
  terms: 'Nutzungsbedingungen',
  privacy: 'Datenschutzerklärung',
  navRulesTitle: 'Nutzungsbedingungen',
  allFieldsRequired: 'Bitte fülle alle Felder aus',
  emailConfirmation: 'Bestätige deine E-Mail-Adresse',
  emailConfirmationDescription: 'Öffne den Link, den wir dir per E-Mail geschickt haben',
  registration: 'Registrieren',
  successfullRegistration: 'Du bist jetzt registriert',
  nicknameRequired: 'Bitte gib deinen Namen ein',

  // Body measurements card
  addYourMeasurements_header: 'Füge deine Maße hinzu',
  addYourMeasurements_headerEdit: 'Bearbeite deine Maße',
  addYourMeasurements_title1: 'Selbst eingeben',
  addYourMeasurements_title2: 'Mit der Kamera messen',
  addYourMeasurements_text2: 'Ein paar Minuten',
  addYourMeasurements_button1: 'Starten',
  addYourMeasurements_button2: 'Fotos machen',

  // Item advice entry points and the match word
  adviceBanner_check: 'Finde heraus, ob das Teil ein Match ist',

  // Style-type retake slides
  slide2_title: 'Welche Form beschreibt\ndeinen Körper am besten?',
  slide2_text: 'So finden wir Kleidung, die am besten\nzu deinem Figurtyp passt',

  // Clothing detection on photos
  itemsDetectionScreen_loadingTitleSingle: 'Deine Fotos werden analysiert\u00a0… 1/1',

  // Catalog: stores, preferences and filters
  shopWithYou_shoppingAssistant: 'Shopping-Beratung',
  shopWithYou_text: 'Dein KI-Stylist geht mit dir shoppen',
  shopYourFormula_text: 'Alle Teile sortiert nach Farbtyp, Stiltyp, Figurtyp und Vorlieben',
  sort: 'Sortieren',
  myStyle: 'Mein Stil',
  colors: 'Farben',
  priceTier: 'Preisklasse',
  catalogType: 'Größe',
  shopByStore: 'Nach Shops stöbern',

  // Change color type dialog
  changeColorTypeModal_button1: 'Neues Selfie machen',

  // Profile: version line, photo sheet and season filter
  profileV2_cancel: 'Abbrechen',

  // Selfie instruction slides
  photoInstructionSlides_buttonCT: 'Selfie machen',
  takePhotoInstruction_title1_color: 'Deine Farben wirken am besten,',
  slide1WhiteSheet_title1: 'Nimm ein weißes',
  slide1WhiteSheet_title2: 'Blatt Papier',
  slide1WhiteSheet_text1: 'Damit gleichen wir das Licht aus.',
  slide1WhiteSheet_text2: 'So wird dein Ergebnis genauer.',
  slide1WhiteSheet_subtitle1: 'Halte ein weißes Blatt Papier',
  slide1WhiteSheet_subtitle2: 'vor dich',
  whiteSheetInstructionSlides_slide1Title1: 'Machen wir ein',
  whiteSheetInstructionSlides_slide1Title2: 'neues Selfie',
  whiteSheetInstructionSlides_slide1Text1: 'Diesmal mit einem weißen Blatt Papier.',
  whiteSheetInstructionSlides_slide1Text2: 'Damit gleichen wir das Licht aus.',
  videoInstructionData_button: 'Weiter',

  // Onboarding, built-in third version
  identifyPersonalStyleType_title: 'Finden wir deinen persönlichen Farb- und Stiltyp',
  identifyPersonalStyleType_subtitle: 'Wir analysieren deinen Teint und deine Gesichtszüge',
  outfits_title: 'Outfits, wie für dich gemacht',
  outfits_descriptions: 'Jeden Tag neue Ideen, alle nach deiner Stilformel',
  outfits_more: 'mehr',
  personalizedRecommendations_title: 'Du bist in guter Gesellschaft',
  personalizedRecommendations_descriptions:
    'Wie sich zeigt, wünschen sich auch 64\u00a0% von euch persönliche Stilempfehlungen. Mit Orvelle haben schon Millionen Frauen gelernt, toll auszusehen, sich rundum wohlzufühlen, ihre Ziele zu erreichen und klüger zu shoppen.',
  onboardingV3_head1: 'Richte deine Stilformel ein',
  onboardingV3_head2: 'Richte deinen Shop ein',
  onboardingV3_head3: 'Richte deinen Kleiderschrank ein',
  returnInfo_title: 'Wusstest du, dass\u00a0…?',
  returnInfo_descriptions:
    '76\u00a0% aller gekauften Kleidungsstücke zurückgehen? Und die Hälfte davon, weil sie einfach nicht zum Typ passen.',
  preSelfieTitle: 'Zeit für dein Selfie',
  onboardingV3_head4: 'Alles bereit',
  personalFigureGuide: 'Dein Figurtyp-Guide',

  // Onboarding quiz custom slides
  onboarding_revealResultsTitle: 'Deine Ergebnisse sind da',
  onboarding_photo_title: 'Möchtest du etwas kaufen?',
  analyzingSlide_commentTitle: 'Gut zu wissen',
  analyzingSlide_comment: 'Anziehen ist leichter, wenn du weißt, was dir steht.',
  analyzingSlide_author: 'Dein KI-Stylist',
  looksSet_title: 'Deine Outfits sind fertig',
  looksSet_desc: 'Ein Teil, viele Arten, es zu tragen',

  // Color analysis outcomes and errors
  colorAnalysisResult_text1: 'Danke für dein neues Selfie.',

  // Adding clothing items
  addItemsWithCards_searchTitle: 'Nach Beschreibung suchen',
  addItemsWithCards_placeholder: 'Zara T-Shirt schwarz',
  addItemsWithCards_usingPhoto: 'oder mit Foto',
  addItemsWithCards_takeNew: 'Neues Foto',

  // Match results and how matching works
  shotMatchElements_noFit: 'Kein Match',
  shotMatchElements_noWardrobe: 'Kein Treffer im Kleiderschrank',
  shotMatchElements_addItems: 'Füge eigene Teile hinzu, um Treffer zu sehen',
  shotMatchElements_checking: 'Dein Stil-Match wird geprüft\u00a0…',
  shotMatchElements_checkingWardrobe: 'Dein Kleiderschrank wird geprüft\u00a0…',
  aiStylistV2HintBanner_title: 'AI Stylist',
  aiStylistV2HintBanner_description: 'Schick mir ein Foto von einem Teil, und ich sage dir, ob es dir steht',
  aiStylistV2HintBanner_buttonText: 'Jetzt testen',
  matchText_matchWith2: 'aus deinem Kleiderschrank',
  matchText_doesNotMatch2: 'gefunden',
  matchesFromAIStylist: 'Treffer vom KI-Stylisten',
  matchesByStores: 'Treffer nach Shop',

  // Chat
  chat_catalogFromWardrobe: 'Passend zu meinem Kleiderschrank',
  chat_catalogFromStyle: 'Nach meiner Stilformel',
  chatSuggestion_title: 'Vorgeschlagene Fragen',
  chatIntro_title: 'Hi, ich bin dein persönlicher KI-Stylist!',
  adoptionSuggestion_outfitsBannerTitle: 'Schreib deinem KI-Stylisten und bekomm Outfit-Ideen',

  // Body photos and measurements
  bodyAnalysis_title: 'Körperanalyse',
  bodyAnalysis_text1: 'Mach ein Foto von vorn und eins von der Seite.',
  bodyAnalysis_text2: 'Daraus berechnen wir deine Maße.',

  // Sign-in, password and account details
  passwordReset: 'Passwort zurücksetzen',
  restoreDescription: 'Gib deine E-Mail-Adresse ein, und wir schicken dir einen Link zum Zurücksetzen',

  // Tab bar
  notBuiltYet: 'Demnächst',

  // AI-stylist service cards
  aIStylistV2_check: 'Match checken',
  aIStylistV2_checkDesc: 'Sieh, ob ein Teil zu dir und deinem Kleiderschrank passt',
  aIStylistV2_adviceDesc: 'Frag vor dem Kauf zu jedem Teil nach',
  aIStylistV2_style: 'Style deine Teile',
  aIStylistV2_styleDesc: 'Outfits für jedes Teil, das du hast',
  aIStylistV2_similar: 'Ähnliches finden',
  aIStylistV2_similarDesc: 'Sieh dir mehr Teile im gleichen Stil an',
  aIStylistV2_chat: 'Chat mit dem KI-Stylisten',
  aIStylistV2_chatDesc: 'Frag mich alles rund um Stil',
  aIStylistV2_title: 'KI-Stylist',

  // Closet notices
  removedFromWardrobe: 'Aus dem Kleiderschrank entfernt',

  // Feedback and contacts
  feedback_feedbackContact: 'Vielleicht antworten wir dir per E-Mail',
  feedback_leaveContact: 'Hinterlass deine E-Mail-Adresse, wenn du eine Antwort möchtest',

  // Color-type description view
  descriptionTitle: 'Beschreibung',
  methodTitle: 'Methode',

  // Profile and settings
  account: 'Konto',
  accountDescription: 'Dein Name, deine E-Mail-Adresse und dein Passwort',
  language: 'Sprache',
  helpAndFeedback: 'Hilfe und Feedback',
  feedbackDescription: 'Sag uns, was du denkst',
  sendFeedback: 'Feedback senden',
  promo: 'Rabattcodes',
  shareApp: 'App teilen',

  // Selfie rejection reasons
  tilt: 'Kopf geneigt. Halte den Kopf gerade.',
  turn: 'Kopf gedreht. Schau direkt in die Kamera.',
  lowerYourHead: 'Senke den Kopf ein wenig',
  raiseYourHead: 'Hebe den Kopf ein wenig',
  turnHeadStraight: 'Schau direkt in die Kamera',

  // Only in the translations
  outfitsForYou: 'Outfits für dich',
  yourStyleProfile: 'Dein Stilprofil',
} satisfies SpareTexts;
