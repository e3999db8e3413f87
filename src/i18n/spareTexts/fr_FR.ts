import { settings } from '@/settings';
import type { SpareTexts } from './en_US';

/** The same in French. */
export const spareFrench = {
  // Common buttons and labels
  show: 'Afficher',

  // Home screen blocks and banners
  outfitsBadge: 'Nouveau',
  outfitsInspiration: 'Inspiration looks',
  crowdfundingBanner_title: 'Deviens actionnaire d’Orvelle',
  crowdfundingBanner_text: 'Notre projet te plaît\u00a0? Investis dans Orvelle et fais partie de l’aventure.',
  crowdfundingBanner_text2:
    'N’investis que si tu peux te permettre de perdre toute la somme investie. C’est un placement à haut risque',
  crowdfundingBanner_button: 'En savoir plus',

  // AI stylist titles
  chatTitle: 'Discussion',

  // Failure messages
  connectionProblemPopUpText: 'Oups, tu n’as plus de connexion Internet',
  connectionProblemPopUpText2: 'Connexion Internet lente. Réessaie',
  connectionProblemPopUpText3: 'Un problème est survenu. Réessaie',
  connectionWarn: 'Connexion perdue',

  // Style-formula banner, cards and blocks
  accuracy: 'Précision',
  styleFormulaCards_colorType: 'Colorimétrie',
  styleFormulaCards_styleType: 'Type de style',

  // Changing the style type
  changeStyleTypeModal_button1: 'Refaire le Quiz Style',
  resultOptions_header: 'Tu ne t’y reconnais pas\u00a0? Il y a trois façons d’affiner ton type de style.',
  resultOptions_firstOption: 'Refaire un selfie',
  resultOptions_secondOption: 'Refaire le Quiz Style',
  resultOptions_thirdOption: 'Choisir moi-même',
  resultOptions_triesLeftText: 'essais restants',

  // Selfie instructions, camera permission and declined photo
  faceAnalysisCamera_lookInTheCamera: 'Regarde l’objectif',
  advice: 'Conseil',
  enableCamera: 'Autorise l’accès à l’appareil photo',
  scanButton: 'Scanner',
  take: 'Prendre une photo',

  // Selfie analysis reveal and color re-analysis camera
  photoAnalysis_results: 'Résultats',
  photoAnalysis_replay: 'Revoir',
  yourColors: 'Tes couleurs',
  colorAnalysisCamera_title: 'Analyse colorimétrique',
  colorAnalysisCamera_scan: 'Scanner mon visage',

  // Style-formula dialog, switches and invitations
  styleFormulaBlocks_wardrobeContent: 'Ajoute des pièces à ton dressing et on te proposera des vêtements qui vont avec',
  styleFormulaBlocks_wardrobeContentFilled: 'Découvre des vêtements qui vont avec les pièces de ton dressing',
  styleFormula_start: 'Commencer',
  styleFormula_addItem: 'Ajouter une pièce',

  // Palette screens
  individualPaletteDescription:
    'Les couleurs naturelles de tes yeux, de ta peau, de tes lèvres et de tes cheveux. Rien ne te va mieux.',
  colortypePaletteDescription: 'Ces couleurs vont avec ta colorimétrie. Porte-les seules ou mélange-les librement.',
  touchInstruction: 'Touche une couleur pour la shopper',
  individualPalette_header: 'Palette personnelle',
  individualPalette_viewAll: 'Tout voir',
  individualPalette_title: 'Palette personnelle',
  individualPalette_palette: 'Ma palette',
  individualPalette_paletteDescription:
    'Les couleurs naturelles de tes yeux, de ta peau, de tes lèvres et de tes cheveux',

  // Quiz result texts
  quizResults_done: 'Terminé',
  quizResults_amazing: 'Bravo',
  quizResults_style_quiz: 'Quiz Style',
  quizResults_body_measurements: 'Mensurations',
  quizResults_yourStyleProfile: 'Ton Profil Style',
  quizResults_improvedBy: 'amélioré de',
  quizResults_quizChanged: 'Ton type de style a changé',
  quizResults_weUpdated: 'On a mis à jour ton Profil Style',
  quizResults_quizSame: 'Ton résultat reste le même',
  quizResults_styleSame: 'Ton type de style reste le même',
  quizResults_measurementsSet: 'Mensurations enregistrées',
  quizResults_measurementsSetMessage: 'On peut maintenant te proposer des vêtements mieux adaptés à ta silhouette',
  quizResults_accuracy: 'Précision',
  quizResults_results: 'Résultats',
  style_quiz: 'Quiz Style',
  body_measurements: 'Mensurations',
  improvedBy: 'amélioré de',

  // Style-type names
  styleType_gaminTitle: 'Gamine',
  styleType_dramaTitle: 'Dramatique',
  styleType_naturalTitle: 'Naturel',
  styleType_romanticTitle: 'Romantique',
  styleType_gaminClassicTitle: 'Gamine classique',
  styleType_dramaClassicTitle: 'Dramatique classique',
  styleType_naturalClassicTitle: 'Naturel classique',
  styleType_romanticClassicTitle: 'Romantique classique',
  styleType_dramaNaturalTitle: 'Naturel dramatique',
  styleType_gaminNaturalTitle: 'Naturel gamine',
  styleType_gaminDramaTitle: 'Gamine dramatique',
  styleType_gaminRomanticTitle: 'Gamine romantique',
  styleType_dramaRomanticTitle: 'Dramatique romantique',
  styleType_romanticNaturalTitle: 'Naturel romantique',

  // Color-type results and comparison
  colorTypePaletteAdvanced: 'Palette de couleurs étendue',
  individualPaletteDesc:
    'Les couleurs naturelles de tes yeux, de ta peau, de tes lèvres et de tes cheveux. Reprends-les dans tes vêtements et ton maquillage.',
  viewColors: 'Voir les couleurs',
  colorAnalysisResult_description: 'Voici les couleurs qui te vont',
  colorAnalysisResult_equalDescription:
    'Bravo\u00a0! Ta colorimétrie a été déterminée avec une précision de 100\u00a0%.',
  colorAnalysisResult_cardDescription: 'Ta colorimétrie',

  // Style-formula set-up, edit, progress and element texts
  pageTitle: 'Formule Style',
  paragraph:
    'Ta Formule Style réunit ta colorimétrie, ton type de style et ta morphologie\u00a0: tout ce qu’on te propose te va.',
  styleFormula_pageTitle: 'Formule Style',
  styleFormula_paragraph:
    'Ta Formule Style réunit ta colorimétrie, ton type de style et ta morphologie\u00a0: tout ce qu’on te propose te va.',
  styleFormulaCards_bodyType: 'Morphologie',
  setUpStyleFormula_title: 'Crée ta Formule Style',
  setUpStyleFormula_text: 'Trois étapes, et on saura ce qui te va.',
  setUpStyleFormula_title1: 'Colorimétrie',
  setUpStyleFormula_title2: 'Type de style',
  setUpStyleFormula_title3: 'Morphologie',
  setUpStyleFormula_title4: 'Préférences',
  setUpStyleFormula_title5: 'Dressing',
  setUpStyleFormula_description1: 'Prends un selfie et découvre les couleurs qui te vont.',
  setUpStyleFormula_description2: 'Fais le Quiz Style et découvre les motifs et les tissus qui te vont.',
  setUpStyleFormula_description3: 'Ajoute tes mensurations et découvre les coupes qui te mettent en valeur.',
  setUpStyleFormula_buttonText1: 'Prendre un selfie',
  setUpStyleFormula_buttonText3: 'Ajouter mes mensurations',
  howStyleFormulaWorks_text1: 'La Formule Style se compose de quatre éléments\u00a0:',
  howStyleFormulaWorks_element1: 'Teinte',
  howStyleFormulaWorks_element2: 'Motif',
  howStyleFormulaWorks_element3: 'Tissu',
  howStyleFormulaWorks_element4: 'Coupe',
  howStyleFormulaWorks_text2: 'On te dit si une pièce va avec ta Formule Style et ton dressing',
  updateStyleFormulaModal_navbar: 'Formule Style',
  updateStyleFormulaModal_button1: 'Mettre à jour',
  updateStyleFormulaModal_button2: 'Réinitialiser',
  updateStyleFormulaModal_title1: 'Mets à jour ta Formule Style',
  updateStyleFormulaModal_text1: 'Refais le selfie ou le Quiz Style pour affiner ton résultat',
  updateStyleFormulaModal_title2: 'Réinitialise ta Formule Style',
  updateStyleFormulaModal_text2: 'Efface tes résultats et repars de zéro',
  updateStyleFormulaModal_deleteAccount: 'Supprimer mon compte',
  updateStyleFormulaModal_deleteAccountDesc:
    'Tu veux vraiment supprimer ton compte\u00a0? Il sera définitivement effacé.',
  updateStyleFormulaModal_deleteOption: 'Supprimer',
  updateStyleFormulaModal_cancelOption: 'Annuler',
  updateStyleFormulaModal_resetFormula: 'Réinitialiser la Formule Style',
  updateStyleFormulaModal_resetFormulaDesc: 'Tu veux réinitialiser ta Formule Style\u00a0?',
  updateStyleFormulaModal_generalError: 'Une erreur inconnue est survenue, réessaie plus tard',
  completeYourStyle_title1: 'Complète ton',
  completeYourStyle_title2: 'Profil Style',
  styleFormulaElements_card1: 'Teinte',
  styleFormulaElements_card3: 'Tissu',
  styleFormulaElements_card4: 'Coupe',

  // Analysis result summary
  description: 'À propos',
  styleGuide: 'Guide Style',
  shop: 'Boutique',
  looks: 'Looks',
  feedback: 'Donner mon avis',
  palette: 'Ma palette',

  // Gender and height
  genderTitle: 'Ton genre',
  bodyTypeTitle: 'Ta morphologie',
  heightTitle: 'Ta taille',

  // Length units
  smShort: 'cm',

  // Catalog preferences of the style formula
  configurations_preferences: 'Préférences',

  // Style-course steps
  explore_selectItem: 'Choisir une pièce',
  explore_continue: 'Continuer',

  // Closet challenge, the daily outfit check-in
  closetChallenge_title1: 'Défi dressing',
  closetChallenge_digitize: 'Digitalise ton dressing',
  closetChallenge_captureOutfitShort: 'Photographie ton look du jour',
  captureOutfit: 'Photographie ton look',
  digitizeCloset: 'Digitalise ton dressing',
  allowNotifications: 'Autoriser les notifications',
  skipForNow: 'Passer pour l’instant',

  // Outfit lists, filters, loaders and recommendations
  filter_all: 'Tout',
  filter_colorType: 'Colorimétrie',
  outfitsEmptyCard_title: 'Pas encore de looks',
  outfitsEmptyCard_cardTitle: 'Ajouter une pièce',
  outfitsEmptyCard_text: 'Ajoute quelques pièces et tes looks apparaîtront ici',

  // Catalog screens, filters and search
  myStyleInvitation: 'Fais ton analyse de style pour voir les vêtements qui te vont',
  passMyStyle: 'Faire l’analyse',
  filters_myStyleInvitation: 'Fais ton analyse de style pour voir les vêtements qui te vont',
  filters_figureAndFitInvitation: 'Fais l’analyse de ta morphologie pour voir les vêtements qui vont à ta silhouette',
  filters_passMyStyle: 'Faire l’analyse',
  filters_passFigureAndFit: 'Ma morphologie',
  vcatalogTypeUsual: 'Standard',
  filtersSection_catalogTypePlusSize: 'Grande taille',
  new: 'Nouveau',
  filtersScreen_sorting: 'Tri',
  filtersScreen_pricetear: 'Gamme de prix',
  filtersScreen_other: 'Autre',
  shopByPartner: 'Shopper par enseigne',
  shopByStyleFormula: 'Shopper ma Formule Style',
  shopOurPartners: 'Shopper chez nos partenaires',
  shoppingAssistant: 'Aide au shopping',
  shopByOccasion: 'Shopper par occasion',

  // Onboarding slides
  onboarding_alert: `Un problème est survenu. Écris-nous à ${settings.supportEmail} ou réessaie plus tard.`,
  first: 'Salut, je suis ton styliste IA. Voyons ensemble ce qui te va.',
  lastSlideOnboarding_title: 'Tout est prêt. Voyons ce qui te va.',
  slidesStrings_head1: 'Crée ta Formule Style',
  slidesStrings_head2: 'Crée ta boutique',
  slidesStrings_head3: 'Crée ton dressing',

  // Suits-me card
  suitMeImageFitTitle: 'Ajuste ta photo',

  // Wardrobe screens, item lists and item editing
  bottom: 'Bas',
  top: 'Haut',
  myShots: 'Mes photos',
  wardrobeMain_todaysOutfits: 'Looks du jour',
  wardrobeMain_title: 'Mon dressing',
  wardrobeMain_subtitle: 'Ajoute tes pièces et reçois des looks qui vont avec',
  tops: 'Hauts',
  bottoms: 'Bas',
  shoes: 'Chaussures',
  addTitle: 'Ajouter un titre',
  addBrand: 'Ajouter une marque',
  addDescription: 'Ajouter une description',
  category: 'Catégorie',

  // Sign-in and registration
  signUp: 's’inscrire',
  logIn: 'se connecter',
  logInCapitalized: 'Connecte-toi',
  continueWith: 'Continuer avec',

  // Intro screen and terms consent
  introductionScreen_description2: 'Ton styliste IA personnel, toujours avec toi',
  introductionScreen_description3:
    'Prends un selfie et réponds à quelques questions. On te montrera les couleurs, les coupes et les looks qui te vont.',

  // Onboarding results
  yourBodyTypeGuide: 'TON GUIDE MORPHOLOGIE',
  lotsOfPersonalOutfits: 'PLUS DE 1\u00a0000\u00a0LOOKS PERSONNALISÉS',
  sfOutfits: 'Looks de ma Formule Style',

  // Rating prompt
  askToRate_rightButton: 'Oui',
  askToRate_leftButton: 'Non',
  how_can_we_improve: 'Que peut-on améliorer\u00a0?',
  let_us_know_what_wrong: 'Dis-nous ce qui n’a pas marché',
  leave_feedback: 'Donner mon avis',

  // Photo source sheet
  chooseFromLibrary: 'Choisir dans la galerie',
  selectPhotoTitle: 'Choisir une photo',

  // Profile tab and settings
  help: 'Aide',

  // Adding items
  text_search: 'Recherche par texte',
  gallery: 'Galerie',
  searchPage_placeholder: 'T-shirt noir Zara',
  tipBanner_howToAdd: 'Comment ajouter des pièces',
  tipBanner_byNumber: 'Recherche par référence\u00a0: ',
  tipBanner_desc2: 'Tu trouveras la référence sur l’étiquette ou sur le site de l’enseigne.',

  // Match display of an item
  addItems: 'Ajoute tes pièces pour voir les matchs',
  noWardrobe: 'Aucun match dans ton dressing',
  oneItem: '1\u00a0pièce',
  fromWardrobe: 'de ton dressing',

  // Shopping advice
  shoppingAdviceScreen_selectItem: 'Choisis une pièce',
  shoppingAdviceScreen_continue: 'CONTINUER',

  // Web-shop guide and tips
  shopWithStylistTip_text3: 'Touche le cintre pour tester une pièce',

  // Wardrobe progress banner
  wardrobeUploadedItemsBanner_uploadYourOwn: 'Importe tes propres pièces',
  wardrobeUploadedItemsBanner_getItemsYouOwn: 'Ajoute tes pièces pour recevoir chaque jour des idées de looks',

  // Registration, e-mail sign-in messages and e-mail confirmation
  introPrivacyPolicy_terms1: 'J’accepte les ',
  introPrivacyPolicy_terms2: 'Conditions d’utilisation',
  introPrivacyPolicy_terms3: ' et la ',
  introPrivacyPolicy_terms4: 'Politique de confidentialité',
  yourName: 'Ton nom',
  createAccount: 'Créer un compte',
  socialLogin: 'Ou continuer avec',
  iConfirm: 'Je confirme avoir plus de 18\u00a0ans',
  iAgree: 'J’accepte les',
  terms: 'Conditions d’utilisation',
  privacy: 'Politique de confidentialité',
  navRulesTitle: 'Conditions d’utilisation',
  allFieldsRequired: 'Remplis tous les champs',
  emailConfirmation: 'Confirme ton e-mail',
  emailConfirmationDescription: 'Ouvre le lien qu’on t’a envoyé par e-mail',
  registration: 'Inscription',
  successfullRegistration: 'Ton inscription est terminée',
  nicknameRequired: 'Saisis ton nom',

  // Body measurements card
  addYourMeasurements_header: 'Ajoute tes mensurations',
  addYourMeasurements_headerEdit: 'Modifie tes mensurations',
  addYourMeasurements_title1: 'Saisis-les toi-même',
  addYourMeasurements_title2: 'Utilise ton appareil photo',
  addYourMeasurements_text2: 'Quelques minutes',
  addYourMeasurements_button1: 'Commencer',
  addYourMeasurements_button2: 'Prendre des photos',

  // Item advice entry points and the match word
  adviceBanner_check: 'Vérifie si la pièce matche',

  // Style-type retake slides
  slide2_title: 'Quelle silhouette ressemble\nle plus à la tienne\u00a0?',
  slide2_text: 'On trouvera ainsi les vêtements\nqui vont le mieux à ta morphologie',

  // Clothing detection on photos
  itemsDetectionScreen_loadingTitleSingle: 'Analyse de ta photo… 1/1',

  // Catalog: stores, preferences and filters
  shopWithYou_shoppingAssistant: 'Aide au shopping',
  shopWithYou_text: 'Ton styliste IA fait les boutiques avec toi',
  shopYourFormula_text:
    'Toutes les pièces triées selon ta colorimétrie, ton type de style, ta morphologie et tes préférences',
  sort: 'Trier',
  myStyle: 'Mon style',
  colors: 'Couleurs',
  priceTier: 'Gamme de prix',
  catalogType: 'Type de catalogue',
  shopByStore: 'Shopper par enseigne',

  // Change color type dialog
  changeColorTypeModal_button1: 'Refaire un selfie',

  // Profile: version line, photo sheet and season filter
  profileV2_cancel: 'Annuler',

  // Selfie instruction slides
  photoInstructionSlides_buttonCT: 'Prendre un selfie',
  takePhotoInstruction_title1_color: 'Tes couleurs ressortent mieux',
  slide1WhiteSheet_title1: 'Utilise une feuille',
  slide1WhiteSheet_title2: 'de papier blanc',
  slide1WhiteSheet_text1: 'Elle nous aide à équilibrer la lumière.',
  slide1WhiteSheet_text2: 'Ton résultat est ainsi plus précis.',
  slide1WhiteSheet_subtitle1: 'Tiens une feuille de papier blanc',
  slide1WhiteSheet_subtitle2: 'devant toi',
  whiteSheetInstructionSlides_slide1Title1: 'Refaisons',
  whiteSheetInstructionSlides_slide1Title2: 'ton selfie',
  whiteSheetInstructionSlides_slide1Text1: 'Cette fois, avec une feuille de papier blanc.',
  whiteSheetInstructionSlides_slide1Text2: 'Elle nous aide à équilibrer la lumière.',
  videoInstructionData_button: 'Suivant',

  // Onboarding, built-in third version
  identifyPersonalStyleType_title: 'Trouvons ta colorimétrie et ton type de style',
  identifyPersonalStyleType_subtitle: 'On analyse ton teint et les traits de ton visage',
  outfits_title: 'Des looks faits pour toi',
  outfits_descriptions: 'De nouvelles idées chaque jour, toutes dans ta Formule Style',
  outfits_more: 'de plus',
  personalizedRecommendations_title: 'Tu es en bonne compagnie',
  personalizedRecommendations_descriptions:
    '64\u00a0% d’entre vous aimeraient aussi recevoir des recommandations de style personnalisées. Avec Orvelle, on a déjà aidé des millions de femmes à se sentir belles et bien dans leur peau, à atteindre leurs objectifs et à acheter plus malin.',
  onboardingV3_head1: 'Crée ta Formule Style',
  onboardingV3_head2: 'Crée ta boutique',
  onboardingV3_head3: 'Crée ton dressing',
  returnInfo_title: 'Savais-tu que…',
  returnInfo_descriptions:
    '76\u00a0% des vêtements achetés sont retournés\u00a0? Et la moitié d’entre eux, parce qu’ils ne vont pas à la personne.',
  preSelfieTitle: 'C’est l’heure de ton selfie',
  onboardingV3_head4: 'Tout est prêt',
  personalFigureGuide: 'Ton guide morphologie',

  // Onboarding quiz custom slides
  onboarding_revealResultsTitle: 'Tes résultats sont prêts',
  onboarding_photo_title: 'Une envie d’achat\u00a0?',
  analyzingSlide_commentTitle: 'Bon à savoir',
  analyzingSlide_comment: 'S’habiller est plus simple quand on sait ce qui nous va.',
  analyzingSlide_author: 'Ton styliste IA',
  looksSet_title: 'Tes looks sont prêts',
  looksSet_desc: 'Une pièce, plusieurs façons de la porter',

  // Color analysis outcomes and errors
  colorAnalysisResult_text1: 'Merci d’avoir refait ton selfie.',

  // Adding clothing items
  addItemsWithCards_searchTitle: 'Recherche par description',
  addItemsWithCards_placeholder: 'T-shirt noir Zara',
  addItemsWithCards_usingPhoto: 'ou avec une photo',
  addItemsWithCards_takeNew: 'Prendre une photo',

  // Match results and how matching works
  shotMatchElements_noFit: 'Ce n’est pas un match',
  shotMatchElements_noWardrobe: 'Aucun match dans ton dressing',
  shotMatchElements_addItems: 'Ajoute tes pièces pour voir les matchs',
  shotMatchElements_checking: 'On vérifie si ça va avec ton style…',
  shotMatchElements_checkingWardrobe: 'On vérifie ton dressing…',
  aiStylistV2HintBanner_title: 'Styliste IA',
  aiStylistV2HintBanner_description: 'Envoie-moi la photo d’une pièce et je te dirai si elle te va',
  aiStylistV2HintBanner_buttonText: 'Essayer',
  matchText_matchWith2: 'de ton dressing',
  matchText_doesNotMatch2: 'pour l’instant',
  matchesFromAIStylist: 'Les matchs de ton styliste IA',
  matchesByStores: 'Matchs par enseigne',

  // Chat
  chat_catalogFromWardrobe: 'À associer à mon dressing',
  chat_catalogFromStyle: 'Dans ma Formule Style',
  chatSuggestion_title: 'Idées de questions',
  chatIntro_title: 'Salut, je suis ton styliste IA personnel\u00a0!',
  adoptionSuggestion_outfitsBannerTitle: 'Écris à ton styliste IA pour des idées de looks',

  // Body photos and measurements
  bodyAnalysis_title: 'Analyse de la silhouette',
  bodyAnalysis_text1: 'Prends une photo de face et une photo de profil.',
  bodyAnalysis_text2: 'On en déduira tes mensurations.',

  // Sign-in, password and account details
  passwordReset: 'Récupère ton mot de passe',
  restoreDescription: 'Saisis ton e-mail et on t’enverra un lien pour réinitialiser ton mot de passe',

  // Tab bar
  notBuiltYet: 'Bientôt disponible',

  // AI-stylist service cards
  aIStylistV2_check: 'Ça matche\u00a0?',
  aIStylistV2_checkDesc: 'Vois si une pièce te va et si elle va avec ton dressing',
  aIStylistV2_adviceDesc: 'Pose tes questions sur une pièce avant de l’acheter',
  aIStylistV2_style: 'Compose tes looks',
  aIStylistV2_styleDesc: 'Reçois des looks avec chacune de tes pièces',
  aIStylistV2_similar: 'Pièces similaires',
  aIStylistV2_similarDesc: 'Découvre d’autres pièces du même style',
  aIStylistV2_chat: 'Discute avec ton styliste IA',
  aIStylistV2_chatDesc: 'Pose-moi toutes tes questions de style',
  aIStylistV2_title: 'Styliste IA',

  // Closet notices
  removedFromWardrobe: 'Retiré du dressing',

  // Feedback and contacts
  feedback_feedbackContact: 'On te répondra peut-être par e-mail',
  feedback_leaveContact: 'Laisse ton e-mail si tu veux une réponse',

  // Color-type description view
  descriptionTitle: 'À propos',
  methodTitle: 'Méthode',

  // Profile and settings
  account: 'Compte',
  accountDescription: 'Ton nom, ton e-mail et ton mot de passe',
  language: 'Langue',
  helpAndFeedback: 'Aide et avis',
  feedbackDescription: 'Dis-nous ce que tu en penses',
  sendFeedback: 'Donner mon avis',
  promo: 'Codes promo',
  shareApp: 'Partager l’appli',

  // Selfie rejection reasons
  tilt: 'Tête penchée. Tiens la tête droite.',
  turn: 'Tête tournée. Regarde droit dans l’objectif.',
  lowerYourHead: 'Baisse un peu la tête',
  raiseYourHead: 'Relève un peu la tête',
  turnHeadStraight: 'Regarde droit dans l’objectif',

  // Only in the translations
  outfitsForYou: 'Des looks pour toi',
  yourStyleProfile: 'Ton Profil Style',
} satisfies SpareTexts;
