/** Where the tape goes, by the name of the measurement. */
export const measuringPictures: Record<string, number> = {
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
};
