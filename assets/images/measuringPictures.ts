/** Where the tape goes, by the name of the measurement. */
export const measuringPictures: Record<'FEMALE' | 'MALE', Record<string, number>> = {
  FEMALE: {
    height: require('./measuring/height.png'),
    neck: require('./measuring/neck.png'),
    shoulders: require('./measuring/shoulders.png'),
    hand_girth: require('./measuring/hand_girth.png'),
    wrist: require('./measuring/wrist.png'),
    chest: require('./measuring/chest.png'),
    waist: require('./measuring/waist.png'),
    hips: require('./measuring/hips.png'),
    leg_circumference: require('./measuring/leg_circumference.png'),
    leg_length: require('./measuring/leg_length.png'),
  },
  MALE: {
    height: require('./men/measuring/height.png'),
    neck: require('./men/measuring/neck.png'),
    shoulders: require('./men/measuring/shoulders.png'),
    hand_girth: require('./men/measuring/hand_girth.png'),
    wrist: require('./men/measuring/wrist.png'),
    chest: require('./men/measuring/chest.png'),
    waist: require('./men/measuring/waist.png'),
    hips: require('./men/measuring/hips.png'),
    leg_circumference: require('./men/measuring/leg_circumference.png'),
    leg_length: require('./men/measuring/leg_length.png'),
  },
};
