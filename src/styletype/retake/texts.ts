import { createLocalizaedString } from '@/i18n/localized';

/** Texts for the two ways to a better style type. */
export const texts = createLocalizaedString({
  en_US: {
    retake: 'Re-do Style Type Analysis',
    aboutRetake:
      'Go through the Style Type analysis again if you want to retake a selfie, change your body type or edit the height.',
    tip: 'Imagine you’re posing for a passport photo. Straighten your head, don’t smile and keep your facial expression neutral',
    quiz: 'Style Quiz',
    aboutQuiz:
      'Take a style quiz. As well as the analysis of your selfie, this will help to add more personal preferences to your style recommendations',
    questions: 'Answer the questions',
  },
  es_419: async () => ({
    retake: 'Repetir el análisis de estilo',
    aboutRetake: 'Vuelve a hacer el análisis si quieres otra selfie, otro tipo de cuerpo u otra estatura.',
    tip: 'Imagina que posas para la foto del pasaporte: cabeza derecha, sin sonreír y con el rostro relajado',
    quiz: 'Test de estilo',
    aboutQuiz: 'Haz el test de estilo: junto con tu selfie, suma tus gustos a tus recomendaciones de estilo',
    questions: 'Responder las preguntas',
  }),
  fr_FR: async () => ({
    retake: 'Refaire l’analyse du type de style',
    aboutRetake: 'Recommence l’analyse pour changer de selfie, de morphologie ou de taille.',
    tip: 'Imagine que tu poses pour une photo d’identité\u00a0: tête droite, sans sourire, visage détendu',
    quiz: 'Quiz Style',
    aboutQuiz: 'Fais le Quiz Style\u00a0: avec ton selfie, il accorde mieux tes recommandations à tes goûts',
    questions: 'Répondre aux questions',
  }),
  it_IT: async () => ({
    retake: 'Rifai l’analisi del tipo di stile',
    aboutRetake: 'Ripeti l’analisi se vuoi cambiare selfie, tipo di fisico o altezza.',
    tip: 'Immagina di posare per una fototessera: testa dritta, niente sorriso, viso rilassato',
    quiz: 'Quiz di stile',
    aboutQuiz: 'Fai il quiz di stile: insieme al selfie, avvicina i consigli ai tuoi gusti',
    questions: 'Rispondere alle domande',
  }),
  de_DE: async () => ({
    retake: 'Stiltyp-Analyse wiederholen',
    aboutRetake: 'Mach die Analyse noch einmal, wenn du Selfie, Figurtyp oder Körpergröße ändern möchtest.',
    tip: 'Stell dir vor, du posierst für ein Passfoto: Kopf gerade, nicht lächeln, Gesicht entspannt',
    quiz: 'Stilquiz',
    aboutQuiz:
      'Mach das Stilquiz: Zusammen mit deinem Selfie bringt es mehr von deinem Geschmack in deine Empfehlungen',
    questions: 'Fragen beantworten',
  }),
});
