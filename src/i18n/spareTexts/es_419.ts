import { settings } from '@/settings';
import type { SpareTexts } from './en_US';

/** The same in Spanish. */
export const spareSpanish = {
  // Common buttons and labels
  show: 'Mostrar',

  // Home screen blocks and banners
  outfitsBadge: 'Nuevo',
  outfitsInspiration: 'Inspiración para tus outfits',
  crowdfundingBanner_title: 'Sé parte de Orvelle',
  crowdfundingBanner_text: '¿Te gusta hacia dónde vamos? Invierte en Orvelle y acompáñanos.',
  crowdfundingBanner_text2:
    'No inviertas a menos que puedas asumir la pérdida de todo el dinero invertido. Es una inversión de alto riesgo',
  crowdfundingBanner_button: 'Más información',

  // AI stylist titles
  chatTitle: 'Conversación',

  // Failure messages
  connectionProblemPopUpText: 'Ups, perdiste la conexión a internet',
  connectionProblemPopUpText2: 'La conexión a internet está lenta. Inténtalo de nuevo',
  connectionProblemPopUpText3: 'Algo salió mal. Inténtalo de nuevo',
  connectionWarn: 'Se perdió la conexión',

  // Style-formula banner, cards and blocks
  accuracy: 'Precisión',
  styleFormulaCards_colorType: 'Tipo de color',
  styleFormulaCards_styleType: 'Tipo de estilo',

  // Changing the style type
  changeStyleTypeModal_button1: 'Repetir test de estilo',
  resultOptions_header: '¿No te identificas? Hay tres formas de afinar tu tipo de estilo.',
  resultOptions_firstOption: 'Repetir selfie',
  resultOptions_secondOption: 'Repetir test de estilo',
  resultOptions_thirdOption: 'Elegir manualmente',
  resultOptions_triesLeftText: 'intentos restantes',

  // Selfie instructions, camera permission and declined photo
  faceAnalysisCamera_lookInTheCamera: 'Mira a la cámara',
  advice: 'Consejo',
  enableCamera: 'Permite el uso de la cámara',
  scanButton: 'Escanear',
  take: 'Tomar foto',

  // Selfie analysis reveal and color re-analysis camera
  photoAnalysis_results: 'Resultados',
  photoAnalysis_replay: 'Ver de nuevo',
  yourColors: 'Tus colores',
  colorAnalysisCamera_title: 'Análisis de color',
  colorAnalysisCamera_scan: 'Escanear rostro',

  // Style-formula dialog, switches and invitations
  styleFormulaBlocks_wardrobeContent: 'Agrega prendas a tu clóset y te sugeriremos ropa que combine con ellas',
  styleFormulaBlocks_wardrobeContentFilled: 'Descubre ropa que combina con las prendas de tu clóset',
  styleFormula_start: 'Empezar',
  styleFormula_addItem: 'Agregar prenda',

  // Palette screens
  individualPaletteDescription: 'Los colores naturales de tus ojos, piel, labios y cabello. Nada te queda mejor.',
  colortypePaletteDescription: 'Estos colores van con tu tipo de color. Úsalos solos o combínalos con toda libertad.',
  touchInstruction: 'Toca un color para ver ropa en ese tono',
  individualPalette_header: 'Paleta personal',
  individualPalette_viewAll: 'Ver todo',
  individualPalette_title: 'Paleta personal',
  individualPalette_palette: 'Paleta',
  individualPalette_paletteDescription: 'Los colores naturales de tus ojos, piel, labios y cabello',

  // Quiz result texts
  quizResults_done: 'Listo',
  quizResults_amazing: 'Muy bien',
  quizResults_style_quiz: 'Test de estilo',
  quizResults_body_measurements: 'Medidas corporales',
  quizResults_yourStyleProfile: 'Tu perfil de estilo',
  quizResults_improvedBy: 'mejoró un',
  quizResults_quizChanged: 'Tu tipo de estilo cambió',
  quizResults_weUpdated: 'Actualizamos tu perfil de estilo',
  quizResults_quizSame: 'Tu resultado es el mismo',
  quizResults_styleSame: 'Tu tipo de estilo sigue siendo el mismo',
  quizResults_measurementsSet: 'Medidas guardadas',
  quizResults_measurementsSetMessage: 'Ahora podemos sugerirte ropa que te quede mejor',
  quizResults_accuracy: 'Precisión',
  quizResults_results: 'Resultados',
  style_quiz: 'Test de estilo',
  body_measurements: 'Medidas corporales',
  improvedBy: 'mejoró un',

  // Style-type names
  styleType_gaminTitle: 'Gamine',
  styleType_dramaTitle: 'Dramático',
  styleType_naturalTitle: 'Natural',
  styleType_romanticTitle: 'Romántico',
  styleType_gaminClassicTitle: 'Gamine clásico',
  styleType_dramaClassicTitle: 'Dramático clásico',
  styleType_naturalClassicTitle: 'Natural clásico',
  styleType_romanticClassicTitle: 'Romántico clásico',
  styleType_dramaNaturalTitle: 'Natural dramático',
  styleType_gaminNaturalTitle: 'Gamine natural',
  styleType_gaminDramaTitle: 'Gamine dramático',
  styleType_gaminRomanticTitle: 'Gamine romántico',
  styleType_dramaRomanticTitle: 'Dramático romántico',
  styleType_romanticNaturalTitle: 'Natural romántico',

  // Color-type results and comparison
  colorTypePaletteAdvanced: 'Paleta de colores avanzada',
  individualPaletteDesc:
    'Los colores naturales de tus ojos, piel, labios y cabello. Repítelos en tu ropa y tu maquillaje.',
  viewColors: 'Ver colores',
  colorAnalysisResult_description: 'Estos son los colores que te favorecen',
  colorAnalysisResult_equalDescription: '¡Felicidades! Definimos tu tipo de color con un 100% de precisión.',
  colorAnalysisResult_cardDescription: 'Tu tipo de color',

  // Style-formula set-up, edit, progress and element texts
  pageTitle: 'Fórmula de estilo',
  paragraph:
    'Tu fórmula de estilo reúne tus tipos de color, estilo y cuerpo para que todo lo que te sugerimos te favorezca.',
  styleFormula_pageTitle: 'Fórmula de estilo',
  styleFormula_paragraph:
    'Tu fórmula de estilo reúne tus tipos de color, estilo y cuerpo para que todo lo que te sugerimos te favorezca.',
  styleFormulaCards_bodyType: 'Tipo de cuerpo',
  setUpStyleFormula_title: 'Arma tu fórmula de estilo',
  setUpStyleFormula_text: 'Tres pasos y sabremos qué te favorece.',
  setUpStyleFormula_title1: 'Tipo de color',
  setUpStyleFormula_title2: 'Tipo de estilo',
  setUpStyleFormula_title3: 'Tipo de cuerpo',
  setUpStyleFormula_title4: 'Preferencias',
  setUpStyleFormula_title5: 'Clóset',
  setUpStyleFormula_description1: 'Tómate una selfie y descubre qué colores te favorecen.',
  setUpStyleFormula_description2: 'Haz el test de estilo y descubre qué estampados y telas te favorecen.',
  setUpStyleFormula_description3: 'Agrega tus medidas y descubre qué cortes te favorecen.',
  setUpStyleFormula_buttonText1: 'Tomar selfie',
  setUpStyleFormula_buttonText3: 'Agregar medidas',
  howStyleFormulaWorks_text1: 'La fórmula de estilo tiene cuatro elementos:',
  howStyleFormulaWorks_element1: 'Color',
  howStyleFormulaWorks_element2: 'Estampado',
  howStyleFormulaWorks_element3: 'Tela',
  howStyleFormulaWorks_element4: 'Corte',
  howStyleFormulaWorks_text2: 'Te diremos si una prenda hace match con tu fórmula de estilo y tu clóset',
  updateStyleFormulaModal_navbar: 'Fórmula de estilo',
  updateStyleFormulaModal_button1: 'Actualizar',
  updateStyleFormulaModal_button2: 'Restablecer',
  updateStyleFormulaModal_title1: 'Actualiza tu fórmula de estilo',
  updateStyleFormulaModal_text1: 'Repite la selfie o el test de estilo para afinar tu resultado',
  updateStyleFormulaModal_title2: 'Restablece tu fórmula de estilo',
  updateStyleFormulaModal_text2: 'Borra tus resultados y empieza de cero',
  updateStyleFormulaModal_deleteAccount: 'Eliminar cuenta',
  updateStyleFormulaModal_deleteAccountDesc: '¿De verdad quieres eliminar tu cuenta? Se borrará de forma permanente.',
  updateStyleFormulaModal_deleteOption: 'Eliminar',
  updateStyleFormulaModal_cancelOption: 'Cancelar',
  updateStyleFormulaModal_resetFormula: 'Restablecer fórmula de estilo',
  updateStyleFormulaModal_resetFormulaDesc: '¿Quieres restablecer tu fórmula de estilo?',
  updateStyleFormulaModal_generalError: 'Ocurrió un error desconocido. Inténtalo de nuevo más tarde',
  completeYourStyle_title1: 'Completa tu',
  completeYourStyle_title2: 'perfil de estilo',
  styleFormulaElements_card1: 'Colores',
  styleFormulaElements_card3: 'Tela',
  styleFormulaElements_card4: 'Corte',

  // Analysis result summary
  description: 'Descripción',
  styleGuide: 'Guía de estilo',
  shop: 'Tienda',
  looks: 'Mis outfits',
  feedback: 'Enviar comentarios',
  palette: 'Paleta',

  // Gender and height
  genderTitle: 'Tu género',
  bodyTypeTitle: 'Tu tipo de cuerpo',
  heightTitle: 'Tu estatura',

  // Length units
  smShort: 'cm',

  // Catalog preferences of the style formula
  configurations_preferences: 'Preferencias',

  // Style-course steps
  explore_selectItem: 'Elegir prenda',
  explore_continue: 'Continuar',

  // Closet challenge, the daily outfit check-in
  closetChallenge_title1: 'Reto del clóset',
  closetChallenge_digitize: 'Digitaliza tu clóset',
  closetChallenge_captureOutfitShort: 'Tómale una foto al outfit de hoy',
  captureOutfit: 'Tómale una foto a tu outfit',
  digitizeCloset: 'Digitaliza tu clóset',
  allowNotifications: 'Permitir notificaciones',
  skipForNow: 'Omitir por ahora',

  // Outfit lists, filters, loaders and recommendations
  filter_all: 'Todo',
  filter_colorType: 'Tipo de color',
  outfitsEmptyCard_title: 'Aún no hay outfits',
  outfitsEmptyCard_cardTitle: 'Agregar prenda',
  outfitsEmptyCard_text: 'Agrega algunas prendas y tus outfits aparecerán aquí',

  // Catalog screens, filters and search
  myStyleInvitation: 'Haz la asesoría de estilo personal y descubre qué ropa te favorece',
  passMyStyle: 'Estilo personal',
  filters_myStyleInvitation: 'Haz la asesoría de estilo personal y descubre qué ropa te favorece',
  filters_figureAndFitInvitation: 'Haz la asesoría de figura y talla y descubre la ropa que va con tu figura',
  filters_passMyStyle: 'Estilo personal',
  filters_passFigureAndFit: 'Figura y talla',
  vcatalogTypeUsual: 'Regular',
  filtersSection_catalogTypePlusSize: 'Plus size',
  new: 'Nuevo',
  filtersScreen_sorting: 'Ordenar',
  filtersScreen_pricetear: 'Rango de precio',
  filtersScreen_other: 'Otros',
  shopByPartner: 'Compra por tienda',
  shopByStyleFormula: 'Compra según tu fórmula',
  shopOurPartners: 'Compra en nuestras tiendas aliadas',
  shoppingAssistant: 'Asistente de compras',
  shopByOccasion: 'Compra por ocasión',

  // Onboarding slides
  onboarding_alert: `Algo salió mal. Escríbenos a ${settings.supportEmail} o inténtalo de nuevo más tarde.`,
  first: 'Hola, soy tu Estilista IA. Descubramos qué te favorece.',
  lastSlideOnboarding_title: 'Todo listo. Veamos qué te favorece.',
  slidesStrings_head1: 'Arma tu fórmula de estilo',
  slidesStrings_head2: 'Arma tu tienda',
  slidesStrings_head3: 'Arma tu clóset',

  // Suits-me card
  suitMeImageFitTitle: 'Ajusta tu foto',

  // Wardrobe screens, item lists and item editing
  bottom: 'Parte de abajo',
  top: 'Parte de arriba',
  myShots: 'Mis fotos',
  wardrobeMain_todaysOutfits: 'Outfits de hoy',
  wardrobeMain_title: 'Mi clóset',
  wardrobeMain_subtitle: 'Agrega tus prendas y recibe outfits con ellas',
  tops: 'Partes de arriba',
  bottoms: 'Partes de abajo',
  shoes: 'Zapatos',
  addTitle: 'Agregar nombre',
  addBrand: 'Agregar marca',
  addDescription: 'Agregar descripción',
  category: 'Categoría',

  // Sign-in and registration
  signUp: 'regístrate',
  logIn: 'ingresa',
  logInCapitalized: 'Ingresa',
  continueWith: 'Continuar con',

  // Intro screen and terms consent
  introductionScreen_description2: 'Tu Estilista IA personal, siempre contigo',
  introductionScreen_description3:
    'Tómate una selfie y responde algunas preguntas. Te mostraremos los colores, cortes y outfits que te favorecen.',

  // Onboarding results
  yourBodyTypeGuide: 'GUÍA DE TU TIPO DE CUERPO',
  lotsOfPersonalOutfits: 'MÁS DE 1000 OUTFITS PERSONALIZADOS',
  sfOutfits: 'Outfits según tu fórmula',

  // Rating prompt
  askToRate_rightButton: 'Sí',
  askToRate_leftButton: 'No',
  how_can_we_improve: '¿Cómo podemos mejorar?',
  let_us_know_what_wrong: 'Cuéntanos qué salió mal',
  leave_feedback: 'Dejar comentarios',

  // Photo source sheet
  chooseFromLibrary: 'Elegir de la galería',
  selectPhotoTitle: 'Elegir foto',

  // Profile tab and settings
  help: 'Ayuda',

  // Adding items
  text_search: 'Búsqueda por texto',
  gallery: 'Galería',
  searchPage_placeholder: 'Camiseta negra Zara',
  tipBanner_howToAdd: 'Cómo agregar prendas',
  tipBanner_byNumber: 'Busca por número de artículo: ',
  tipBanner_desc2: 'Encontrarás el número de artículo en la etiqueta o en el sitio web de la tienda.',

  // Match display of an item
  addItems: 'Agrega tus prendas para ver matches',
  noWardrobe: 'No hay matches en tu clóset',
  oneItem: '1 prenda',
  fromWardrobe: 'de tu clóset',

  // Shopping advice
  shoppingAdviceScreen_selectItem: 'Elige una prenda para seguir',
  shoppingAdviceScreen_continue: 'CONTINUAR',

  // Web-shop guide and tips
  shopWithStylistTip_text3: 'Toca el gancho para revisar una prenda',

  // Wardrobe progress banner
  wardrobeUploadedItemsBanner_uploadYourOwn: 'Sube tus propias prendas',
  wardrobeUploadedItemsBanner_getItemsYouOwn: 'Agrega tus prendas y recibe ideas de outfits a diario',

  // Registration, e-mail sign-in messages and e-mail confirmation
  introPrivacyPolicy_terms1: 'Acepto los ',
  introPrivacyPolicy_terms2: 'Términos y condiciones',
  introPrivacyPolicy_terms3: ' y la ',
  introPrivacyPolicy_terms4: 'Política de privacidad',
  yourName: 'Tu nombre',
  createAccount: 'Crear cuenta',
  socialLogin: 'O continúa con',
  iConfirm: 'Confirmo que tengo más de 18 años',
  iAgree: 'Acepto los',
  terms: 'Términos y condiciones',
  privacy: 'Política de privacidad',
  navRulesTitle: 'Términos y condiciones',
  allFieldsRequired: 'Completa todos los campos',
  emailConfirmation: 'Confirma tu correo',
  emailConfirmationDescription: 'Abre el enlace que enviamos a tu correo',
  registration: 'Regístrate',
  successfullRegistration: 'Ya tienes tu cuenta',
  nicknameRequired: 'Escribe tu nombre',

  // Body measurements card
  addYourMeasurements_header: 'Agrega tus medidas',
  addYourMeasurements_headerEdit: 'Edita tus medidas',
  addYourMeasurements_title1: 'Escríbelas tú',
  addYourMeasurements_title2: 'Usa tu cámara',
  addYourMeasurements_text2: 'Unos minutos',
  addYourMeasurements_button1: 'Empezar',
  addYourMeasurements_button2: 'Tomar fotos',

  // Item advice entry points and the match word
  adviceBanner_check: 'Revisa si la prenda es un match',

  // Style-type retake slides
  slide2_title: '¿Qué figura se parece\nmás a la tuya?',
  slide2_text: 'Así encontraremos la ropa que\nmejor le va a tu tipo de cuerpo',

  // Clothing detection on photos
  itemsDetectionScreen_loadingTitleSingle: 'Analizando tu foto... 1/1',

  // Catalog: stores, preferences and filters
  shopWithYou_shoppingAssistant: 'Asistente de compras',
  shopWithYou_text: 'Tu Estilista IA va de compras contigo',
  shopYourFormula_text: 'Todas las prendas según tus tipos de color, estilo y cuerpo, y tus preferencias',
  sort: 'Ordenar',
  myStyle: 'Mi estilo',
  colors: 'Colores',
  priceTier: 'Rango de precio',
  catalogType: 'Tipo de catálogo',
  shopByStore: 'Compra por tienda',

  // Change color type dialog
  changeColorTypeModal_button1: 'Repetir selfie',

  // Profile: version line, photo sheet and season filter
  profileV2_cancel: 'Cancelar',

  // Selfie instruction slides
  photoInstructionSlides_buttonCT: 'Tomar selfie',
  takePhotoInstruction_title1_color: 'Tus colores se ven mejor',
  slide1WhiteSheet_title1: 'Usa una',
  slide1WhiteSheet_title2: 'hoja blanca',
  slide1WhiteSheet_text1: 'Nos ayuda a equilibrar la luz.',
  slide1WhiteSheet_text2: 'Así tu resultado será más preciso.',
  slide1WhiteSheet_subtitle1: 'Sostén una hoja blanca',
  slide1WhiteSheet_subtitle2: 'frente a ti',
  whiteSheetInstructionSlides_slide1Title1: 'Repitamos',
  whiteSheetInstructionSlides_slide1Title2: 'tu selfie',
  whiteSheetInstructionSlides_slide1Text1: 'Esta vez con una hoja blanca.',
  whiteSheetInstructionSlides_slide1Text2: 'Nos ayuda a equilibrar la luz.',
  videoInstructionData_button: 'Siguiente',

  // Onboarding, built-in third version
  identifyPersonalStyleType_title: 'Descubramos tu tipo de color y tu tipo de estilo',
  identifyPersonalStyleType_subtitle: 'Analizamos tu tono de piel y tus rasgos faciales',
  outfits_title: 'Outfits hechos para ti',
  outfits_descriptions: 'Ideas nuevas todos los días, siempre según tu fórmula de estilo',
  outfits_more: 'más',
  personalizedRecommendations_title: 'Estás en buena compañía',
  personalizedRecommendations_descriptions:
    'Resulta que al 64% de ustedes también les gustaría recibir recomendaciones de estilo personalizadas. Y con Orvelle ya ayudamos a millones de mujeres a verse y sentirse increíbles, lograr sus metas y comprar mejor.',
  onboardingV3_head1: 'Arma tu fórmula de estilo',
  onboardingV3_head2: 'Arma tu tienda',
  onboardingV3_head3: 'Arma tu clóset',
  returnInfo_title: '¿Sabías que...?',
  returnInfo_descriptions:
    'El 76% de la ropa que se compra se devuelve. Y la mitad de las veces es porque no favorece a quien la compró.',
  preSelfieTitle: 'Llegó la hora de tu selfie',
  onboardingV3_head4: 'Todo listo',
  personalFigureGuide: 'Guía de tu tipo de cuerpo',

  // Onboarding quiz custom slides
  onboarding_revealResultsTitle: 'Tus resultados están listos',
  onboarding_photo_title: '¿Piensas comprar algo?',
  analyzingSlide_commentTitle: 'Bueno saberlo',
  analyzingSlide_comment: 'Vestirse es más fácil cuando sabes qué te favorece.',
  analyzingSlide_author: 'Tu Estilista IA',
  looksSet_title: 'Tus outfits están listos',
  looksSet_desc: 'Una prenda, varias formas de usarla',

  // Color analysis outcomes and errors
  colorAnalysisResult_text1: 'Gracias por repetir tu selfie.',

  // Adding clothing items
  addItemsWithCards_searchTitle: 'Busca por descripción',
  addItemsWithCards_placeholder: 'Camiseta negra Zara',
  addItemsWithCards_usingPhoto: 'o con una foto',
  addItemsWithCards_takeNew: 'Tomar foto',

  // Match results and how matching works
  shotMatchElements_noFit: 'No es un match',
  shotMatchElements_noWardrobe: 'No hay matches en tu clóset',
  shotMatchElements_addItems: 'Agrega tus prendas para ver matches',
  shotMatchElements_checking: 'Revisando si va con tu estilo...',
  shotMatchElements_checkingWardrobe: 'Revisando tu clóset...',
  aiStylistV2HintBanner_title: 'Estilista IA',
  aiStylistV2HintBanner_description: 'Envíame una foto de cualquier prenda y te diré si va contigo',
  aiStylistV2HintBanner_buttonText: 'Probar ahora',
  matchText_matchWith2: 'de tu clóset',
  matchText_doesNotMatch2: 'por ahora',
  matchesFromAIStylist: 'Matches de tu Estilista IA',
  matchesByStores: 'Matches por tienda',

  // Chat
  chat_catalogFromWardrobe: 'Combinar con mi clóset',
  chat_catalogFromStyle: 'Según mi fórmula de estilo',
  chatSuggestion_title: 'Preguntas sugeridas',
  chatIntro_title: '¡Hola, soy tu Estilista IA personal!',
  adoptionSuggestion_outfitsBannerTitle: 'Escríbele a tu Estilista IA y recibe ideas de outfits',

  // Body photos and measurements
  bodyAnalysis_title: 'Análisis corporal',
  bodyAnalysis_text1: 'Toma una foto de frente y otra de perfil.',
  bodyAnalysis_text2: 'Con ellas calcularemos tus medidas.',

  // Sign-in, password and account details
  passwordReset: 'Recupera tu contraseña',
  restoreDescription: 'Escribe tu correo y te enviaremos un enlace para restablecer tu contraseña',

  // Tab bar
  notBuiltYet: 'Próximamente',

  // AI-stylist service cards
  aIStylistV2_check: '¿Es un match?',
  aIStylistV2_checkDesc: 'Descubre si una prenda va contigo y con tu clóset',
  aIStylistV2_adviceDesc: 'Pregunta por cualquier prenda antes de comprarla',
  aIStylistV2_style: 'Combina tus prendas',
  aIStylistV2_styleDesc: 'Recibe outfits para cualquiera de tus prendas',
  aIStylistV2_similar: 'Ver similares',
  aIStylistV2_similarDesc: 'Descubre más prendas del mismo estilo',
  aIStylistV2_chat: 'Chatea con tu Estilista IA',
  aIStylistV2_chatDesc: 'Pregúntame sobre estilo',
  aIStylistV2_title: 'Estilista IA',

  // Closet notices
  removedFromWardrobe: 'Se eliminó del clóset',

  // Feedback and contacts
  feedback_feedbackContact: 'Es posible que te respondamos por correo',
  feedback_leaveContact: 'Déjanos tu correo si quieres una respuesta',

  // Color-type description view
  descriptionTitle: 'Descripción',
  methodTitle: 'Método',

  // Profile and settings
  account: 'Cuenta',
  accountDescription: 'Tu nombre, correo y contraseña',
  language: 'Idioma',
  helpAndFeedback: 'Ayuda y comentarios',
  feedbackDescription: 'Cuéntanos qué opinas',
  sendFeedback: 'Enviar comentarios',
  promo: 'Códigos promocionales',
  shareApp: 'Compartir la app',

  // Selfie rejection reasons
  tilt: 'Cabeza inclinada. Mantén la cabeza derecha.',
  turn: 'Cabeza girada. Mira de frente a la cámara.',
  lowerYourHead: 'Baja un poco la cabeza',
  raiseYourHead: 'Sube un poco la cabeza',
  turnHeadStraight: 'Mira de frente a la cámara',

  // Only in the translations
  outfitsForYou: 'Outfits para ti',
  yourStyleProfile: 'Tu perfil de estilo',
} satisfies SpareTexts;
