import type { Gender } from '@/state/enums';

/** Pictures for the instructions of the body scan, as paths of the static media. */
export const bodyAnalysisByPhotoImages = {
  hands_aside_4: 'hardcoded/articles/3d_look/hands_aside_4.png.png',
  hands_aside: 'hardcoded/articles/3d_look/hands_aside.png',
  by_myself_photo_1: 'hardcoded/articles/3d_look/by_myself_photo_1.png',
  by_myself_photo: 'hardcoded/articles/3d_look/by_myself_photo.png',
  with_a_friend_photo: 'hardcoded/articles/3d_look/With_a_friend_photo.png',
  stand1: 'hardcoded/articles/3d_look/stand1.png',
  hands_aside_2: 'hardcoded/articles/3d_look/hands_aside_2.png',
  hands_aside_3: 'hardcoded/articles/3d_look/hands_aside_3.png',
  stand2: 'hardcoded/articles/3d_look/stand2.png',
  stand3: 'hardcoded/articles/3d_look/stand3.png',
};

type Name = keyof typeof bodyAnalysisByPhotoImages;

/** Men see pictures of men, which are in a folder of their own. */
export const scanPicture = (name: Name, gender: Gender) =>
  bodyAnalysisByPhotoImages[name].replace('3d_look/', gender === 'MALE' ? '3d_look/men/' : '3d_look/');

export const scanPictures = (gender: Gender) =>
  (Object.keys(bodyAnalysisByPhotoImages) as Name[]).map((name) => scanPicture(name, gender));
