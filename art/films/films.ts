import { models } from '../people/scenes/models';
import { bareFace, calmFace, cleanLens, faceTheWindow, lookStraight } from './selfie';
import type { Film } from './stage';
import { fillWardrobe, importMail } from './wardrobe';

const videos = 'backend/media/hardcoded/frontend/selfie_video';
const wardrobe = 'backend/media/hardcoded/frontend/wardrobe_video/wardrobe_instruction.MP4';
const mailbox = 'assets/video/wardrobeEmailParse/instruction';
const poster = (step: number) => `assets/images/videoInstructionPosters/slide_${step}_poster.jpg`;
const { ada, eva, lin, mia, rose } = models;

/** For the films with nearly white rooms. All show the face of the fourth step, as its poster stands before each. */
const light = { look: eva, ground: '#f7f5f1' };

/** All films by file name, each with the poster that the app shows until the film plays. */
export const films: Record<string, { film: Film; poster?: string }> = {
  [`${videos}/step 1.mp4`]: { film: cleanLens({ look: lin, ground: '#e9e2f6' }), poster: poster(1) },
  [`${videos}/step 2.mp4`]: { film: bareFace({ look: rose, ground: '#f6dcd2' }), poster: poster(2) },
  [`${videos}/step 3.mp4`]: { film: faceTheWindow({ look: mia, ground: '#efe5da' }), poster: poster(3) },
  [`${videos}/step 4 final.mp4`]: { film: calmFace({ look: eva, ground: '#dfe9dc' }), poster: poster(4) },
  [`${videos}/step 5.mp4`]: { film: lookStraight({ look: ada, ground: '#fbe3d3' }), poster: poster(5) },
  [`${videos}/light_v1/step 2.mp4`]: { film: bareFace(light) },
  [`${videos}/light_v1/step 3.mp4`]: { film: faceTheWindow(light) },
  [`${videos}/light_v1/step 4 final.mp4`]: { film: calmFace(light) },
  [`${videos}/light_v1/step 5.mp4`]: { film: lookStraight(light) },
  [wardrobe]: { film: fillWardrobe() },
  [`${mailbox}.mp4`]: { film: importMail(), poster: `${mailbox}_poster.jpg` },
};
