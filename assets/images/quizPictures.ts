/** The answers of the style-type quiz that are pictures, by section and place: 53 is the third of section 5. */
export const quizPictures: Record<'FEMALE' | 'MALE', Partial<Record<number, number>>> = {
  FEMALE: {
    51: require('./quiz/5_1.jpg'),
    52: require('./quiz/5_2.jpg'),
    53: require('./quiz/5_3.jpg'),
    54: require('./quiz/5_4.jpg'),
    61: require('./quiz/6_1.jpg'),
    62: require('./quiz/6_2.jpg'),
    63: require('./quiz/6_3.jpg'),
    64: require('./quiz/6_4.jpg'),
    71: require('./quiz/7_1.jpg'),
    72: require('./quiz/7_2.jpg'),
    73: require('./quiz/7_3.jpg'),
    74: require('./quiz/7_4.jpg'),
  },
  MALE: {
    51: require('./quiz/men5_1.jpg'),
    52: require('./quiz/men5_2.jpg'),
    54: require('./quiz/men5_4.jpg'),
    61: require('./quiz/men6_1.jpg'),
    63: require('./quiz/men6_3.jpg'),
    64: require('./quiz/men6_4.jpg'),
    72: require('./quiz/men7_2.jpg'),
    73: require('./quiz/men7_3.jpg'),
    74: require('./quiz/men7_4.jpg'),
  },
};
