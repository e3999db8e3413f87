import { createLocalizaedString } from '@/i18n/strings';

/** What the closet says when something went wrong. */
export const texts = createLocalizaedString({
  en_US: {
    tryAnotherPhoto: 'Try another photo',
    pickerFailed: 'Error while pick photo',
    selectAll: 'Select all',
    notUploaded: 'We couldn’t upload this photo',
    notAdded: 'Something went wrong, we are working on it',
    match: 'It’s a Match!',
    noMatch: "It's not a match",
  },
  es_419: async () => ({
    tryAnotherPhoto: 'Prueba con otra foto',
    pickerFailed: 'No se pudo elegir la foto',
    selectAll: 'Seleccionar todo',
    notUploaded: 'No pudimos subir esta foto',
    notAdded: 'Algo salió mal, estamos trabajando en ello',
    match: '¡Te queda bien!',
    noMatch: 'No es para ti',
  }),
  fr_FR: async () => ({
    tryAnotherPhoto: 'Essaie une autre photo',
    pickerFailed: 'Impossible de choisir la photo',
    selectAll: 'Tout sélectionner',
    notUploaded: 'Cette photo n’a pas pu être envoyée',
    notAdded: 'Une erreur est survenue, nous y travaillons',
    match: 'Ça te va !',
    noMatch: 'Ça ne te va pas',
  }),
  it_IT: async () => ({
    tryAnotherPhoto: 'Prova con un’altra foto',
    pickerFailed: 'Impossibile scegliere la foto',
    selectAll: 'Seleziona tutto',
    notUploaded: 'Non siamo riusciti a caricare questa foto',
    notAdded: 'Qualcosa è andato storto, ci stiamo lavorando',
    match: 'Ti sta bene!',
    noMatch: 'Non fa per te',
  }),
  de_DE: async () => ({
    tryAnotherPhoto: 'Versuch es mit einem anderen Foto',
    pickerFailed: 'Das Foto konnte nicht ausgewählt werden',
    selectAll: 'Alle auswählen',
    notUploaded: 'Dieses Foto konnte nicht hochgeladen werden',
    notAdded: 'Da ist etwas schiefgegangen, wir arbeiten daran',
    match: 'Passt zu dir!',
    noMatch: 'Passt nicht zu dir',
  }),
});
