import { measuringPictures } from 'assets/images/measuringPictures';
import type { BodyMeasurements } from '@/api/account';
import type { TextKey } from '@/i18n/strings';
import type { Gender } from '@/state/enums';

export type Measurement = keyof BodyMeasurements;

const descriptions: Record<Measurement, TextKey> = {
  height: 'measureTopToFloor',
  neck: 'measureNeckLength',
  shoulders: 'measureShoulderDistance',
  hand_girth: 'measureHandGirth',
  wrist: 'measureWristCircumference',
  chest: 'measureChestCircumference',
  waist: 'measureWaistCircumference',
  hips: 'measureHipCircumference',
  leg_circumference: 'measureLegCircumference',
  leg_length: 'measureLegLength',
};

/** How to take each measurement: the key of a text, and a picture. */
export const measurementSlidesConfig = (measurement: Measurement, gender: Gender) => ({
  description:
    gender === 'MALE' && measurement === 'chest' ? 'measureChestCircumference_men' : descriptions[measurement],
  picture: measuringPictures[gender][measurement],
});
