import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { WhiteSheetPicture } from '../reanalysis/WhiteSheetPicture';

/** A picture in full width, with a title and paragraphs below. */
export function PictureSlide({
  picture,
  title,
  texts,
}: {
  picture: ImageSourcePropType;
  title: string;
  texts: string[];
}) {
  const styles = useStyles(slideStyles);
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.slide, { width }]}>
      <Image source={picture} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {texts.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
    </View>
  );
}

export const RetakeSelfieSlide = () => (
  <PictureSlide
    picture={require('../../../assets/images/faceWithLandarksGradient.png')}
    title={strings.retakeSelfieSlide_title1}
    texts={[strings.retakeSelfieSlide_text1]}
  />
);

export function WhiteSheetSlideStyleCourse() {
  const styles = useStyles(slideStyles);
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.slide, styles.centered, { width }]}>
      <Text role="heading" style={styles.question}>
        {strings.whiteSheetError_title}
      </Text>
      <WhiteSheetPicture />
      <Text style={styles.hint}>{strings.whiteSheetError_text}</Text>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flexShrink: 1 }, // the picture shrinks if the text needs the room
    picture: { flexShrink: 1, width: '100%', height: moderateScale(337), resizeMode: 'cover' },
    title: {
      ...text.header1.normal,
      fontFamily: 'Playfair Display',
      ...textSize(36, 42),
      fontWeight: '800',
      margin: spacing.medium,
      marginBottom: 0,
    },
    text: { ...text.header3.normal, fontWeight: '400', marginTop: 22, marginHorizontal: spacing.medium },
    centered: { alignItems: 'center', justifyContent: 'center', rowGap: spacing.large, padding: spacing.medium },
    question: { ...text.header2.normal, textAlign: 'center' },
    hint: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
  });
