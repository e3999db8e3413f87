import { strings, type TextKey } from '@/i18n/strings';
import { settings } from '@/settings';
import type { VideoSlide } from '../parts/VideoInstructionSlides';

type Step = { title: TextKey; description: TextKey; video: string; poster: number };

const posters = {
  lens: require('../../../assets/images/videoInstructionPosters/slide_1_poster.jpg'),
  glasses: require('../../../assets/images/videoInstructionPosters/slide_2_poster.jpg'),
  light: require('../../../assets/images/videoInstructionPosters/slide_3_poster.jpg'),
  expression: require('../../../assets/images/videoInstructionPosters/slide_4_poster.jpg'),
  phone: require('../../../assets/images/videoInstructionPosters/slide_5_poster.jpg'),
};

const steps: Step[] = [
  { title: 'videoInstructionData_t1', description: 'videoInstructionData_d1', video: 'step 1', poster: posters.lens },
  {
    title: 'videoInstructionData_t2',
    description: 'videoInstructionData_d2',
    video: 'step 2',
    poster: posters.glasses,
  },
  { title: 'videoInstructionData_t3', description: 'videoInstructionData_d3', video: 'step 3', poster: posters.light },
  {
    title: 'videoInstructionData_t4',
    description: 'videoInstructionData_d4',
    video: 'step 4 final',
    poster: posters.expression,
  },
  { title: 'videoInstructionData_t5', description: 'videoInstructionData_d5', video: 'step 5', poster: posters.phone },
];

const poster = posters.expression;
const fewerSteps: Step[] = [
  { title: 'videoInstructionData_t1', description: 'videoInstructionData_d4', video: 'light_v1/step 4 final', poster },
  { title: 'videoInstructionData_t2', description: 'videoInstructionData_d3', video: 'light_v1/step 3', poster },
  { title: 'videoInstructionData_t3', description: 'videoInstructionData_d2', video: 'light_v1/step 2', poster },
  { title: 'videoInstructionData_t4', description: 'videoInstructionData_d5', video: 'light_v1/step 5', poster },
];

/** The films about taking a selfie: five or, by experiment, four. */
export const selfieVideos = (isShort: boolean): VideoSlide[] =>
  (isShort ? fewerSteps : steps).map(({ title, description, video, poster }, i) => ({
    key: String(i + 1),
    title: strings[title],
    description: strings[description],
    videoUrl: encodeURI(`${settings.staticMediaUrl}/hardcoded/frontend/selfie_video/${video}.mp4`),
    poster,
  }));
