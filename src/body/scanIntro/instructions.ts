import { bodyAnalysisByPhotoImages } from '../bodyAnalysisByPhotoImages';

export type Instruction = {
  title: string;
  lines?: string[];
  picture: keyof typeof bodyAnalysisByPhotoImages;
  /** The size of the picture. */
  width: number;
  height: number;
};

const alone: Instruction = {
  title: 'How to take photos',
  lines: [
    '1. Place your phone at a 90° angle.',
    '2. Raise volume to hear instructions.',
    '3. Take 3-4 steps backward.',
  ],
  picture: 'by_myself_photo_1',
  width: 280,
  height: 374,
};
const withFriend: Instruction = {
  title: 'How to take photos',
  lines: ['1. Hold your phone at a 90° angle.', '2. Take 3-4 steps backward.'],
  picture: 'stand3',
  width: 280,
  height: 407,
};

/** The steps that explain how to take the photos for the body scan. */
export const instructions = (isByMyself: boolean): Instruction[] => [
  { title: 'Make sure you are in a well lit room', picture: 'hands_aside_4', width: 280, height: 438 },
  {
    title: 'The background should not be cluttered - choose a clean background.',
    picture: 'hands_aside',
    width: 280,
    height: 434,
  },
  isByMyself ? alone : withFriend,
  { title: 'What to wear', picture: 'stand1', width: 335, height: 470 },
  {
    title: 'How to stand',
    lines: ['Keep hands and feet within the frame'],
    picture: 'hands_aside_2',
    width: 280,
    height: 475,
  },
  { title: 'How to stand', picture: 'hands_aside_3', width: 310, height: 475 },
  { title: 'How to stand', picture: 'stand2', width: 317, height: 475 },
];
