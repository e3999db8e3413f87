import type { TextKey } from '@/i18n/strings';

type Step = { title: TextKey; pictures: number[]; text: TextKey; button: TextKey };

/** The steps to prepare for the color analysis, in order. */
export const steps: Step[] = [
  {
    title: 'checkTheCameraLens',
    pictures: [require('../../../assets/images/PhotoInstruction/cleanLens.png')],
    text: 'cleanCameraLens',
    button: 'done',
  },
  {
    title: 'findWhiteSheet',
    pictures: [require('../../../assets/images/PhotoInstruction/findWhiteSheet.png')],
    text: 'whiteSheetNote',
    button: 'haveWhiteSheet',
  },
  {
    title: 'findSpot',
    pictures: [
      require('../../../assets/images/PhotoInstruction/faceTheWindow.png'),
      require('../../../assets/images/PhotoInstruction/avoidTheSun.png'),
    ],
    text: 'naturalLight',
    button: 'lightingPerfect',
  },
  {
    title: 'finalStep',
    pictures: [
      require('../../../assets/images/PhotoInstruction/takeOffGlasses.png'),
      require('../../../assets/images/PhotoInstruction/relaxYourFace.png'),
    ],
    text: 'removeGlasses',
    button: 'readyForSelfie',
  },
];
