import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

/** Pages that explain how to take a selfie, each as wide as the window. */

type Slide1Props = { title1?: string; title2?: string };

export function Slide1({ title1, title2 }: Slide1Props) {
  const styles = useStyles(slideStyles);
  return (
    <Page isCentered>
      <Image source={require('../../assets/images/onboardingV3/Selfie.png')} style={styles.selfie} />
      <Titles>
        {[title1 ?? strings.photoInstructionSlide1_title1, title2 ?? strings.photoInstructionSlide1_title2]}
      </Titles>
      <Lines>{[strings.photoInstructionSlide1_text1, strings.photoInstructionSlide1_text2]}</Lines>
    </Page>
  );
}

/** About the light. */
export function Slide2() {
  const styles = useStyles(slideStyles);
  return (
    <Page>
      <Titles>{[strings.photoInstructionSlide2_title1, strings.photoInstructionSlide2_title2]}</Titles>
      <Lines>
        {[
          strings.photoInstructionSlide2_text1_1,
          strings.photoInstructionSlide2_text1_2,
          strings.photoInstructionSlide2_text1_3,
        ]}
      </Lines>
      <View style={styles.pair}>
        <View style={styles.half}>
          <Image source={require('../../assets/images/PhotoInstruction/slide2_1.png')} style={styles.goodLight} />
          <Caption>{[strings.photoInstructionSlide2_imageText1, strings.photoInstructionSlide2_imageText2]}</Caption>
        </View>
        <View style={styles.divider} />
        <View style={styles.half}>
          <Image source={require('../../assets/images/PhotoInstruction/slide2_2.png')} style={styles.badLight} />
          <Caption>{[strings.photoInstructionSlide2_image2Text1]}</Caption>
        </View>
      </View>
    </Page>
  );
}

/** About holding the head and the phone. */
export function Slide3() {
  const styles = useStyles(slideStyles);
  return (
    <Page>
      <Titles>{[strings.takePhotoInstruction_title1, strings.takePhotoInstruction_title2]}</Titles>
      <Lines>
        {[
          strings.takePhotoInstruction_text1_1,
          strings.takePhotoInstruction_text1_2,
          strings.takePhotoInstruction_text1_3,
          strings.takePhotoInstruction_text1_4,
        ]}
      </Lines>
      <Image source={require('../../assets/images/PhotoInstruction/slide3.png')} style={styles.upright} />
      <Caption>{[strings.takePhotoInstruction_imageText1, strings.takePhotoInstruction_imageText2]}</Caption>
    </Page>
  );
}

/** About what must not cover the face. */
export function Slide4() {
  const styles = useStyles(slideStyles);
  return (
    <Page>
      <Titles>{[strings.photoInstructionSlide4_title1]}</Titles>
      <Lines>
        {[
          strings.photoInstructionSlide4_text1_1,
          strings.photoInstructionSlide4_text1_2,
          strings.photoInstructionSlide4_text1_3,
        ]}
      </Lines>
      <View style={styles.clearView}>
        <Image source={require('../../assets/images/PhotoInstruction/slide4.png')} style={styles.clearViewPicture} />
        <View style={[styles.over, styles.left]}>
          <Caption>{[strings.photoInstructionSlide4_imageText1, strings.photoInstructionSlide4_imageText2]}</Caption>
        </View>
        <View style={[styles.over, styles.right]}>
          <Caption>{[strings.photoInstructionSlide4_image2Text1]}</Caption>
        </View>
      </View>
    </Page>
  );
}

function Page({ isCentered, children }: { isCentered?: boolean; children: ReactNode }) {
  const styles = useStyles(slideStyles);
  const { width } = useWindowDimensions();
  return <View style={[styles.page, { width }, isCentered && styles.centered]}>{children}</View>;
}

type TextLines = { children: string[] };

function Titles({ children }: TextLines) {
  const styles = useStyles(slideStyles);
  return (
    <View role="heading" style={styles.titles}>
      {children.map((title) => (
        <Text key={title} style={styles.title}>
          {title}
        </Text>
      ))}
    </View>
  );
}

function Lines({ children }: TextLines) {
  const styles = useStyles(slideStyles);
  return children.map((line) => (
    <Text key={line} style={styles.line}>
      {line}
    </Text>
  ));
}

function Caption({ children }: TextLines) {
  const styles = useStyles(slideStyles);
  return children.map((line) => (
    <Text key={line} style={styles.caption}>
      {line}
    </Text>
  ));
}

const slideStyles = ({ text, spacing, colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing.medium, paddingTop: spacing.medium, alignItems: 'center' },
    centered: { justifyContent: 'center', paddingHorizontal: spacing.semiLarge },
    titles: { marginBottom: 8 },
    title: { ...text.display, textAlign: 'center' },
    line: { ...text.header3.normal, fontWeight: '400', ...textSize(18, 23.4), textAlign: 'center' },
    caption: { ...text.header4.normal, ...textSize(16, 22), opacity: 0.6, textAlign: 'center' },
    selfie: { width: 239, height: 241, resizeMode: 'contain', marginBottom: spacing.large },
    pair: { flexDirection: 'row', justifyContent: 'center', marginTop: spacing.large },
    half: { flexShrink: 1, alignItems: 'center' },
    goodLight: { width: 157, height: 222, resizeMode: 'contain' },
    badLight: { width: 148, height: 230, resizeMode: 'contain' },
    divider: { width: 1, height: 291, marginHorizontal: spacing.extraSmall, backgroundColor: colors.gray3 },
    upright: { width: 243, height: 217, resizeMode: 'contain', marginTop: spacing.large, marginBottom: spacing.small },
    clearView: { marginTop: spacing.large, alignSelf: 'center', paddingBottom: spacing.medium },
    clearViewPicture: { width: 303, height: 291, resizeMode: 'contain' },
    over: { position: 'absolute', bottom: 0, height: 56 },
    left: { right: '50%', marginRight: 38 },
    right: { left: '50%', marginLeft: 30 },
  });
