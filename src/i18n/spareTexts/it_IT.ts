import { settings } from '@/settings';
import type { SpareTexts } from './en_US';

/** The same in Italian. */
export const spareItalian = {
  // Common buttons and labels
  show: 'Mostra',

  // Home screen blocks and banners
  outfitsBadge: 'Novità',
  outfitsInspiration: 'Idee outfit',
  crowdfundingBanner_title: 'Un pezzo di Orvelle può essere tuo',
  crowdfundingBanner_text: 'Ti piace la strada che abbiamo preso? Investi in Orvelle e cresci con noi.',
  crowdfundingBanner_text2:
    'Investi solo se puoi permetterti di perdere tutto il denaro investito. È un investimento ad alto rischio',
  crowdfundingBanner_button: 'Scopri di più',

  // AI stylist titles
  chatTitle: 'Chat',

  // Failure messages
  connectionProblemPopUpText: 'Ops, non c’è più connessione a Internet',
  connectionProblemPopUpText2: 'Connessione a Internet lenta. Riprova',
  connectionProblemPopUpText3: 'Qualcosa è andato storto. Riprova',
  connectionWarn: 'Connessione persa',

  // Style-formula banner, cards and blocks
  accuracy: 'Precisione',
  styleFormulaCards_colorType: 'Tipo cromatico',
  styleFormulaCards_styleType: 'Tipo di stile',

  // Changing the style type
  changeStyleTypeModal_button1: 'Rifai il quiz di stile',
  resultOptions_header: 'Non ti ci ritrovi? Ci sono tre modi per definire meglio il tuo tipo di stile.',
  resultOptions_firstOption: 'Rifai il selfie',
  resultOptions_secondOption: 'Rifai il quiz di stile',
  resultOptions_thirdOption: 'Scegli manualmente',
  resultOptions_triesLeftText: 'tentativi rimasti',

  // Selfie instructions, camera permission and declined photo
  faceAnalysisCamera_lookInTheCamera: 'Guarda nell’obiettivo',
  advice: 'Consiglio',
  enableCamera: 'Consenti l’uso della fotocamera',
  scanButton: 'Scansiona',
  take: 'Scatta foto',

  // Selfie analysis reveal and color re-analysis camera
  photoAnalysis_results: 'Risultati',
  photoAnalysis_replay: 'Replay',
  yourColors: 'I tuoi colori',
  colorAnalysisCamera_title: 'Analisi cromatica',
  colorAnalysisCamera_scan: 'Scansiona il viso',

  // Style-formula dialog, switches and invitations
  styleFormulaBlocks_wardrobeContent: 'Aggiungi capi al tuo armadio e ti suggeriremo cosa abbinarci',
  styleFormulaBlocks_wardrobeContentFilled: 'Scopri cosa si abbina ai capi del tuo armadio',
  styleFormula_start: 'Inizia',
  styleFormula_addItem: 'Aggiungi capo',

  // Palette screens
  individualPaletteDescription: 'I colori naturali di occhi, pelle, labbra e capelli. Niente ti dona di più.',
  colortypePaletteDescription:
    'Sono i colori giusti per il tuo tipo cromatico. Indossali da soli o mescolali come vuoi.',
  touchInstruction: 'Tocca un colore per vedere i capi',
  individualPalette_header: 'Palette personale',
  individualPalette_viewAll: 'Vedi tutto',
  individualPalette_title: 'Palette personale',
  individualPalette_palette: 'Palette',
  individualPalette_paletteDescription: 'I colori naturali di occhi, pelle, labbra e capelli',

  // Quiz result texts
  quizResults_done: 'Fatto',
  quizResults_amazing: 'Ottimo lavoro',
  quizResults_style_quiz: 'Quiz di stile',
  quizResults_body_measurements: 'Misure del corpo',
  quizResults_yourStyleProfile: 'Il tuo profilo di stile',
  quizResults_improvedBy: 'migliorato del',
  quizResults_quizChanged: 'Il tuo tipo di stile è cambiato',
  quizResults_weUpdated: 'Abbiamo aggiornato il tuo profilo di stile',
  quizResults_quizSame: 'Il tuo risultato non cambia',
  quizResults_styleSame: 'Il tuo tipo di stile resta lo stesso',
  quizResults_measurementsSet: 'Misure salvate',
  quizResults_measurementsSetMessage: 'Ora possiamo suggerirti capi che ti vestono meglio',
  quizResults_accuracy: 'Precisione',
  quizResults_results: 'Risultati',
  style_quiz: 'Quiz di stile',
  body_measurements: 'Misure del corpo',
  improvedBy: 'migliorato del',

  // Style-type names
  styleType_gaminTitle: 'Gamine',
  styleType_dramaTitle: 'Drammatico',
  styleType_naturalTitle: 'Naturale',
  styleType_romanticTitle: 'Romantico',
  styleType_gaminClassicTitle: 'Gamine classico',
  styleType_dramaClassicTitle: 'Drammatico classico',
  styleType_naturalClassicTitle: 'Naturale classico',
  styleType_romanticClassicTitle: 'Romantico classico',
  styleType_dramaNaturalTitle: 'Naturale drammatico',
  styleType_gaminNaturalTitle: 'Naturale gamine',
  styleType_gaminDramaTitle: 'Gamine drammatico',
  styleType_gaminRomanticTitle: 'Gamine romantico',
  styleType_dramaRomanticTitle: 'Drammatico romantico',
  styleType_romanticNaturalTitle: 'Naturale romantico',

  // Color-type results and comparison
  colorTypePaletteAdvanced: 'Palette colori estesa',
  individualPaletteDesc: 'I colori naturali di occhi, pelle, labbra e capelli. Riprendili in abiti e make-up.',
  viewColors: 'Vedi i colori',
  colorAnalysisResult_description: 'Questi sono i colori che ti donano',
  colorAnalysisResult_equalDescription:
    'Complimenti! Il tuo tipo cromatico è stato definito con una precisione del 100%.',
  colorAnalysisResult_cardDescription: 'Il tuo tipo cromatico',

  // Style-formula set-up, edit, progress and element texts
  pageTitle: 'Formula di stile',
  paragraph:
    'La tua Formula di stile unisce tipo cromatico, tipo di stile e tipo di fisico: così tutto quello che ti suggeriamo ti sta bene.',
  styleFormula_pageTitle: 'Formula di stile',
  styleFormula_paragraph:
    'La tua Formula di stile unisce tipo cromatico, tipo di stile e tipo di fisico: così tutto quello che ti suggeriamo ti sta bene.',
  styleFormulaCards_bodyType: 'Tipo di fisico',
  setUpStyleFormula_title: 'Crea la tua Formula di stile',
  setUpStyleFormula_text: 'Tre passaggi e sapremo cosa ti dona.',
  setUpStyleFormula_title1: 'Tipo cromatico',
  setUpStyleFormula_title2: 'Tipo di stile',
  setUpStyleFormula_title3: 'Tipo di fisico',
  setUpStyleFormula_title4: 'Preferenze',
  setUpStyleFormula_title5: 'Armadio',
  setUpStyleFormula_description1: 'Scatta un selfie e scopri quali colori ti donano.',
  setUpStyleFormula_description2: 'Fai il quiz di stile e scopri quali stampe e stoffe ti donano.',
  setUpStyleFormula_description3: 'Aggiungi le tue misure e scopri quali forme ti valorizzano.',
  setUpStyleFormula_buttonText1: 'Scatta un selfie',
  setUpStyleFormula_buttonText3: 'Aggiungi le misure',
  howStyleFormulaWorks_text1: 'La Formula di stile è fatta di quattro elementi:',
  howStyleFormulaWorks_element1: 'Colore',
  howStyleFormulaWorks_element2: 'Stampa',
  howStyleFormulaWorks_element3: 'Stoffa',
  howStyleFormulaWorks_element4: 'Forma',
  howStyleFormulaWorks_text2: 'Ti diremo se un capo va con la tua Formula di stile e con il tuo armadio',
  updateStyleFormulaModal_navbar: 'Formula di stile',
  updateStyleFormulaModal_button1: 'Aggiorna',
  updateStyleFormulaModal_button2: 'Azzera',
  updateStyleFormulaModal_title1: 'Aggiorna la tua Formula di stile',
  updateStyleFormulaModal_text1: 'Rifai il selfie o il quiz di stile per un risultato più preciso',
  updateStyleFormulaModal_title2: 'Azzera la tua Formula di stile',
  updateStyleFormulaModal_text2: 'Cancella i risultati e ricomincia da capo',
  updateStyleFormulaModal_deleteAccount: 'Elimina account',
  updateStyleFormulaModal_deleteAccountDesc: 'Vuoi davvero eliminare il tuo account? Verrà cancellato per sempre.',
  updateStyleFormulaModal_deleteOption: 'Elimina',
  updateStyleFormulaModal_cancelOption: 'Annulla',
  updateStyleFormulaModal_resetFormula: 'Azzera la Formula di stile',
  updateStyleFormulaModal_resetFormulaDesc: 'Vuoi azzerare la tua Formula di stile?',
  updateStyleFormulaModal_generalError: 'Si è verificato un errore sconosciuto, riprova più tardi',
  completeYourStyle_title1: 'Completa il tuo',
  completeYourStyle_title2: 'profilo di stile',
  styleFormulaElements_card1: 'Colore',
  styleFormulaElements_card3: 'Stoffa',
  styleFormulaElements_card4: 'Forma',

  // Analysis result summary
  description: 'Descrizione',
  styleGuide: 'Guida di stile',
  shop: 'Shop',
  looks: 'Outfit',
  feedback: 'Invia un feedback',
  palette: 'Palette',

  // Gender and height
  genderTitle: 'Il tuo genere',
  bodyTypeTitle: 'Il tuo tipo di fisico',
  heightTitle: 'La tua altezza',

  // Length units
  smShort: 'cm',

  // Catalog preferences of the style formula
  configurations_preferences: 'Preferenze',

  // Style-course steps
  explore_selectItem: 'Scegli un capo',
  explore_continue: 'Continua',

  // Closet challenge, the daily outfit check-in
  closetChallenge_title1: 'Sfida armadio',
  closetChallenge_digitize: 'Digitalizza il tuo armadio',
  closetChallenge_captureOutfitShort: 'Fotografa l’outfit di oggi',
  captureOutfit: 'Fotografa il tuo outfit',
  digitizeCloset: 'Digitalizza il tuo armadio',
  allowNotifications: 'Consenti le notifiche',
  skipForNow: 'Salta per ora',

  // Outfit lists, filters, loaders and recommendations
  filter_all: 'Tutto',
  filter_colorType: 'Tipo cromatico',
  outfitsEmptyCard_title: 'Ancora nessun outfit',
  outfitsEmptyCard_cardTitle: 'Aggiungi capo',
  outfitsEmptyCard_text: 'Aggiungi qualche capo e i tuoi outfit compariranno qui',

  // Catalog screens, filters and search
  myStyleInvitation: 'Fai la consulenza di stile personale e scopri quali capi ti donano',
  passMyStyle: 'Stile personale',
  filters_myStyleInvitation: 'Fai la consulenza di stile personale e scopri quali capi ti donano',
  filters_figureAndFitInvitation: 'Fai la consulenza su figura e vestibilità e scopri i capi adatti al tuo fisico',
  filters_passMyStyle: 'Stile personale',
  filters_passFigureAndFit: 'Figura e vestibilità',
  vcatalogTypeUsual: 'Regolare',
  filtersSection_catalogTypePlusSize: 'Curvy',
  new: 'Novità',
  filtersScreen_sorting: 'Ordina per',
  filtersScreen_pricetear: 'Fascia di prezzo',
  filtersScreen_other: 'Altro',
  shopByPartner: 'Shopping per negozio',
  shopByStyleFormula: 'Shopping per Formula di stile',
  shopOurPartners: 'Shopping dai nostri partner',
  shoppingAssistant: 'Assistente shopping',
  shopByOccasion: 'Shopping per occasione',

  // Onboarding slides
  onboarding_alert: `Qualcosa è andato storto. Scrivici a ${settings.supportEmail} o riprova più tardi.`,
  first: 'Ciao, sono il tuo Stylist AI. Scopriamo insieme cosa ti dona.',
  lastSlideOnboarding_title: 'È tutto pronto. Vediamo cosa ti dona.',
  slidesStrings_head1: 'Crea la tua Formula di stile',
  slidesStrings_head2: 'Crea il tuo shop',
  slidesStrings_head3: 'Crea il tuo armadio',

  // Suits-me card
  suitMeImageFitTitle: 'Regola la foto',

  // Wardrobe screens, item lists and item editing
  bottom: 'Parte sotto',
  top: 'Parte sopra',
  myShots: 'I miei scatti',
  wardrobeMain_todaysOutfits: 'Gli outfit di oggi',
  wardrobeMain_title: 'Il mio armadio',
  wardrobeMain_subtitle: 'Aggiungi i tuoi capi e ricevi outfit per indossarli',
  tops: 'Top',
  bottoms: 'Parti sotto',
  shoes: 'Scarpe',
  addTitle: 'Aggiungi titolo',
  addBrand: 'Aggiungi brand',
  addDescription: 'Aggiungi descrizione',
  category: 'Categoria',

  // Sign-in and registration
  signUp: 'registrati',
  logIn: 'accedi',
  logInCapitalized: 'Accedi',
  continueWith: 'Continua con',

  // Intro screen and terms consent
  introductionScreen_description2: 'Il tuo Stylist AI personale, sempre con te',
  introductionScreen_description3:
    'Scatta un selfie e rispondi a qualche domanda. Ti mostreremo i colori, le forme e gli outfit che ti donano.',

  // Onboarding results
  yourBodyTypeGuide: 'LA GUIDA AL TUO FISICO',
  lotsOfPersonalOutfits: 'OLTRE 1000 OUTFIT PER TE',
  sfOutfits: 'Outfit della tua Formula',

  // Rating prompt
  askToRate_rightButton: 'Sì',
  askToRate_leftButton: 'No',
  how_can_we_improve: 'Come possiamo migliorare?',
  let_us_know_what_wrong: 'Raccontaci cosa non ha funzionato',
  leave_feedback: 'Lascia un feedback',

  // Photo source sheet
  chooseFromLibrary: 'Scegli dalla galleria',
  selectPhotoTitle: 'Scegli foto',

  // Profile tab and settings
  help: 'Aiuto',

  // Adding items
  text_search: 'Ricerca testuale',
  gallery: 'Galleria',
  searchPage_placeholder: 'Maglietta nera Zara',
  tipBanner_howToAdd: 'Come aggiungere capi',
  tipBanner_byNumber: 'Cerca per codice articolo: ',
  tipBanner_desc2: 'Trovi il codice articolo sull’etichetta o sul sito del negozio.',

  // Match display of an item
  addItems: 'Aggiungi i tuoi capi per vedere i match',
  noWardrobe: 'Nessun match nell’armadio',
  oneItem: '1 capo',
  fromWardrobe: 'dal tuo armadio',

  // Shopping advice
  shoppingAdviceScreen_selectItem: 'Scegli un capo e continua',
  shoppingAdviceScreen_continue: 'CONTINUA',

  // Web-shop guide and tips
  shopWithStylistTip_text3: 'Tocca la gruccia per verificare un capo',

  // Wardrobe progress banner
  wardrobeUploadedItemsBanner_uploadYourOwn: 'Carica i tuoi capi',
  wardrobeUploadedItemsBanner_getItemsYouOwn: 'Aggiungi i tuoi capi e ricevi ogni giorno idee outfit',

  // Registration, e-mail sign-in messages and e-mail confirmation
  introPrivacyPolicy_terms1: 'Accetto i ',
  introPrivacyPolicy_terms2: 'Termini di utilizzo',
  introPrivacyPolicy_terms3: ' e la nostra ',
  introPrivacyPolicy_terms4: 'Informativa sulla privacy',
  yourName: 'Il tuo nome',
  createAccount: 'Crea account',
  socialLogin: 'Oppure continua con',
  iConfirm: 'Confermo di avere più di 18 anni',
  iAgree: 'Accetto i',
  terms: 'Termini di utilizzo',
  privacy: 'Informativa sulla privacy',
  navRulesTitle: 'Termini di utilizzo',
  allFieldsRequired: 'Compila tutti i campi',
  emailConfirmation: 'Conferma la tua e-mail',
  emailConfirmationDescription: 'Apri il link che ti abbiamo inviato via e-mail',
  registration: 'Registrazione',
  successfullRegistration: 'Registrazione completata',
  nicknameRequired: 'Inserisci il tuo nome',

  // Body measurements card
  addYourMeasurements_header: 'Aggiungi le tue misure',
  addYourMeasurements_headerEdit: 'Modifica le tue misure',
  addYourMeasurements_title1: 'Inseriscile tu',
  addYourMeasurements_title2: 'Usa la fotocamera',
  addYourMeasurements_text2: 'Pochi minuti',
  addYourMeasurements_button1: 'Inizia',
  addYourMeasurements_button2: 'Scatta le foto',

  // Item advice entry points and the match word
  adviceBanner_check: 'Scopri se il capo è un match',

  // Style-type retake slides
  slide2_title: 'Quale forma descrive\nmeglio il tuo corpo?',
  slide2_text: 'Ci aiuta a trovare i capi\npiù adatti al tuo tipo di fisico',

  // Clothing detection on photos
  itemsDetectionScreen_loadingTitleSingle: 'Analizziamo la tua foto… 1/1',

  // Catalog: stores, preferences and filters
  shopWithYou_shoppingAssistant: 'Assistente shopping',
  shopWithYou_text: 'Il tuo Stylist AI fa shopping con te',
  shopYourFormula_text:
    'Tutti i capi ordinati in base al tuo tipo cromatico, di stile e di fisico e alle tue preferenze',
  sort: 'Ordina',
  myStyle: 'Il mio stile',
  colors: 'Colori',
  priceTier: 'Fascia di prezzo',
  catalogType: 'Tipo di catalogo',
  shopByStore: 'Shopping per negozio',

  // Change color type dialog
  changeColorTypeModal_button1: 'Rifai il selfie',

  // Profile: version line, photo sheet and season filter
  profileV2_cancel: 'Annulla',

  // Selfie instruction slides
  photoInstructionSlides_buttonCT: 'Scatta un selfie',
  takePhotoInstruction_title1_color: 'I tuoi colori risaltano',
  slide1WhiteSheet_title1: 'Usa un foglio',
  slide1WhiteSheet_title2: 'di carta bianco',
  slide1WhiteSheet_text1: 'Ci aiuta a bilanciare la luce.',
  slide1WhiteSheet_text2: 'Così il tuo risultato è più preciso.',
  slide1WhiteSheet_subtitle1: 'Tieni un foglio bianco',
  slide1WhiteSheet_subtitle2: 'davanti a te',
  whiteSheetInstructionSlides_slide1Title1: 'Rifacciamo',
  whiteSheetInstructionSlides_slide1Title2: 'il tuo selfie',
  whiteSheetInstructionSlides_slide1Text1: 'Questa volta con un foglio bianco.',
  whiteSheetInstructionSlides_slide1Text2: 'Ci aiuta a bilanciare la luce.',
  videoInstructionData_button: 'Avanti',

  // Onboarding, built-in third version
  identifyPersonalStyleType_title: 'Scopriamo il tuo tipo cromatico e il tuo tipo di stile',
  identifyPersonalStyleType_subtitle: 'Analizziamo il tuo incarnato e i tratti del viso',
  outfits_title: 'Outfit creati per te',
  outfits_descriptions: 'Ogni giorno nuove idee, tutte nella tua Formula di stile',
  outfits_more: 'altri',
  personalizedRecommendations_title: 'Sei in buona compagnia',
  personalizedRecommendations_descriptions:
    'Anche il 64% delle altre persone vorrebbe consigli di stile su misura. E con Orvelle abbiamo già aiutato milioni di donne a vedersi e sentirsi splendide, a raggiungere i loro obiettivi e a fare shopping in modo più intelligente.',
  onboardingV3_head1: 'Crea la tua Formula di stile',
  onboardingV3_head2: 'Crea il tuo shop',
  onboardingV3_head3: 'Crea il tuo armadio',
  returnInfo_title: 'Lo sapevi che…',
  returnInfo_descriptions:
    '…il 76% dei vestiti acquistati viene reso? E, in metà dei casi, perché non dona a chi li ha comprati.',
  preSelfieTitle: 'È il momento del tuo selfie',
  onboardingV3_head4: 'È tutto pronto',
  personalFigureGuide: 'La guida al tuo fisico',

  // Onboarding quiz custom slides
  onboarding_revealResultsTitle: 'I tuoi risultati sono pronti',
  onboarding_photo_title: 'Stai pensando a un acquisto?',
  analyzingSlide_commentTitle: 'Buono a sapersi',
  analyzingSlide_comment: 'Vestirsi è più facile quando sai cosa ti dona.',
  analyzingSlide_author: 'Il tuo Stylist AI',
  looksSet_title: 'I tuoi outfit sono pronti',
  looksSet_desc: 'Un capo, tanti modi di indossarlo',

  // Color analysis outcomes and errors
  colorAnalysisResult_text1: 'Grazie per aver rifatto il selfie.',

  // Adding clothing items
  addItemsWithCards_searchTitle: 'Cerca per descrizione',
  addItemsWithCards_placeholder: 'Maglietta nera Zara',
  addItemsWithCards_usingPhoto: 'oppure con una foto',
  addItemsWithCards_takeNew: 'Scatta foto',

  // Match results and how matching works
  shotMatchElements_noFit: 'Non è un match',
  shotMatchElements_noWardrobe: 'Nessun match nell’armadio',
  shotMatchElements_addItems: 'Aggiungi i tuoi capi per vedere i match',
  shotMatchElements_checking: 'Verifichiamo il match con il tuo stile…',
  shotMatchElements_checkingWardrobe: 'Verifichiamo il match con l’armadio…',
  aiStylistV2HintBanner_title: 'Stylist AI',
  aiStylistV2HintBanner_description: 'Mandami la foto di un capo e ti dirò se ti sta bene',
  aiStylistV2HintBanner_buttonText: 'Prova ora',
  matchText_matchWith2: 'dal tuo armadio',
  matchText_doesNotMatch2: 'per ora',
  matchesFromAIStylist: 'I match dello Stylist AI',
  matchesByStores: 'Match per negozio',

  // Chat
  chat_catalogFromWardrobe: 'Da abbinare al mio armadio',
  chat_catalogFromStyle: 'Nella mia Formula di stile',
  chatSuggestion_title: 'Domande suggerite',
  chatIntro_title: 'Ciao, sono il tuo Stylist AI personale!',
  adoptionSuggestion_outfitsBannerTitle: 'Scrivi allo Stylist AI per avere idee outfit',

  // Body photos and measurements
  bodyAnalysis_title: 'Analisi del fisico',
  bodyAnalysis_text1: 'Scatta una foto frontale e una laterale.',
  bodyAnalysis_text2: 'Da lì ricaveremo le tue misure.',

  // Sign-in, password and account details
  passwordReset: 'Recupera la password',
  restoreDescription: 'Inserisci la tua e-mail e ti invieremo un link per reimpostare la password',

  // Tab bar
  notBuiltYet: 'In arrivo',

  // AI-stylist service cards
  aIStylistV2_check: 'Verifica il match',
  aIStylistV2_checkDesc: 'Scopri se un capo fa per te e per il tuo armadio',
  aIStylistV2_adviceDesc: 'Chiedi un parere su qualsiasi capo prima di comprarlo',
  aIStylistV2_style: 'Abbina i tuoi capi',
  aIStylistV2_styleDesc: 'Ricevi outfit per ogni capo che hai',
  aIStylistV2_similar: 'Trova simili',
  aIStylistV2_similarDesc: 'Scopri altri capi dello stesso stile',
  aIStylistV2_chat: 'Chatta con lo Stylist AI',
  aIStylistV2_chatDesc: 'Chiedimi tutto sullo stile',
  aIStylistV2_title: 'Stylist AI',

  // Closet notices
  removedFromWardrobe: 'Rimosso dall’armadio',

  // Feedback and contacts
  feedback_feedbackContact: 'Potremmo risponderti via e-mail',
  feedback_leaveContact: 'Lascia la tua e-mail se vuoi una risposta',

  // Color-type description view
  descriptionTitle: 'Descrizione',
  methodTitle: 'Metodo',

  // Profile and settings
  account: 'Account',
  accountDescription: 'Nome, e-mail e password',
  language: 'Lingua',
  helpAndFeedback: 'Aiuto e feedback',
  feedbackDescription: 'Dicci cosa ne pensi',
  sendFeedback: 'Invia un feedback',
  promo: 'Codici promo',
  shareApp: 'Condividi l’app',

  // Selfie rejection reasons
  tilt: 'Testa inclinata. Tieni la testa dritta.',
  turn: 'Testa girata. Guarda dritto nell’obiettivo.',
  lowerYourHead: 'Abbassa un po’ la testa',
  raiseYourHead: 'Alza un po’ la testa',
  turnHeadStraight: 'Guarda dritto nell’obiettivo',

  // Only in the translations
  outfitsForYou: 'Outfit per te',
  yourStyleProfile: 'Il tuo profilo di stile',
} satisfies SpareTexts;
