import { createLocalizaedString } from '@/i18n/localized';
import { strings, type TextKey } from '@/i18n/strings';

/** The faults that the backend can find in a selfie, by their code: a title and, for most, some advice. */
const photoErrors: Record<number, [title: TextKey, description?: TextKey]> = {
  1: ['unknownErrorTitle'],
  2: ['faceNotFoundTitle', 'faceNotFound'],
  3: ['partiallyShownFaceTitle', 'partiallyShownFace'],
  4: ['multiplePersonsDetectedTitle', 'multiplePersonsDetected'],
  5: ['cameraTooFarTitle', 'cameraTooFar'],
  6: ['lookingDownTitle', 'lookingDown'],
  7: ['halfClosedEyesTitle', 'halfClosedEyes'],
  8: ['sunlightInterferenceTitle', 'sunlightInterference'],
  9: ['poorLightingConditionsTitle', 'poorLightingConditions'],
  10: ['shadowsOnFaceTitle', 'shadowsOnFace'],
  11: ['useAWhiteSheetOfPaperTitle', 'useAWhiteSheetOfPaper'],
  12: ['takeOffYourGlassesTitle'],
  13: ['retakePhotoWithoutMakeupTitle'],
  14: ['takeOffYourHatTitle'],
  15: ['pleaseDoNotSmileTitle'],
};

/** The texts for an error code. Undefined for unknown codes. */
export function photoError(code: number | null | undefined): { error: string; description: string } | undefined {
  const keys = photoErrors[code ?? 0];
  return keys && { error: strings[keys[0]], description: keys[1] ? strings[keys[1]] : '' };
}

/** Texts for errors without a known code. */
export const unexpected = createLocalizaedString({
  en_US: {
    error: 'Unknown error. Please try again later.',
    photo: 'Please upload another photo.',
    nameless: 'Unknown error',
  },
  es_419: async () => ({
    error: 'Error desconocido. Inténtalo de nuevo más tarde.',
    photo: 'Sube otra foto.',
    nameless: 'Error desconocido',
  }),
  fr_FR: async () => ({
    error: 'Erreur inconnue. Réessaie plus tard.',
    photo: 'Essaie avec une autre photo.',
    nameless: 'Erreur inconnue',
  }),
  it_IT: async () => ({
    error: 'Errore sconosciuto. Riprova più tardi.',
    photo: 'Carica un’altra foto.',
    nameless: 'Errore sconosciuto',
  }),
  de_DE: async () => ({
    error: 'Unbekannter Fehler. Bitte versuch es später noch mal.',
    photo: 'Bitte nimm ein anderes Foto.',
    nameless: 'Unbekannter Fehler',
  }),
});
