import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useBodyTypeFirst } from '../parts/useBodyTypeFirst';

type Props = {
  /** Called after the analysis, instead of the usual next step. */
  onContinue?: () => void;
  /** The screen that the user came from, for analytics. */
  fromScreen?: string;
  /** For parents that have a button of their own. */
  hideButton?: boolean;
};

/** Explains on one page how to take a good selfie, and opens the camera. */
export function TakePhotoInstructionNew({ onContinue, fromScreen, hideButton = false }: Props) {
  const styles = useStyles(pageStyles);
  const { replace } = useTypedNavigation();
  const { isReady } = useBodyTypeFirst();
  useEffect(() => {
    if (isReady) KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_userGuide_view);
  }, [isReady]);
  useEffect(() => preloadScreen('styleTypeAnalysisScreen'), []);
  if (!isReady) return null;

  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.header}>
          {strings.photoInstruction_header}
        </Text>
        <Text style={styles.disclaimer}>
          <Icon name="notice" size={14} color={styles.mark.color} />
          {strings.photoInstruction_disclaimer}
        </Text>
        <Image source={require('../../../assets/images/PhotoInstruction/cleanLens.png')} style={styles.picture} />
        <Text style={styles.text}>{strings.photoInstruction_cleanTheCameraText}</Text>
        <View style={styles.row}>
          <Image source={require('../../../assets/images/PhotoInstruction/faceTheWindow.png')} style={styles.picture} />
          <Image source={require('../../../assets/images/PhotoInstruction/avoidTheSun.png')} style={styles.picture} />
        </View>
        <Text style={styles.text}>{strings.photoInstruction_firstImagesRowText}</Text>
        <View style={styles.row}>
          <Image
            source={require('../../../assets/images/PhotoInstruction/takeOffGlasses.png')}
            style={styles.picture}
          />
          <Image source={require('../../../assets/images/PhotoInstruction/relaxYourFace.png')} style={styles.picture} />
        </View>
        <Text style={styles.text}>{strings.photoInstruction_secondImagesRowText}</Text>
        <Text style={[styles.text, styles.conclusion]}>{strings.photoInstruction_conclusion}</Text>
      </ScrollView>
      {!hideButton && (
        <LargeButton
          text={strings.photoInstruction_scanFace}
          onPress={() => replace(ScreenNames.styleTypeAnalysisScreen, { onContinue, fromScreen })}
        />
      )}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, marginHorizontal: spacing.medium },
    content: { alignItems: 'center' },
    header: { ...text.header2.normal, textAlign: 'center' },
    disclaimer: { ...text.header4.normal, fontWeight: '400', textAlign: 'center', marginTop: spacing.small },
    mark: { color: colors.carnation },
    row: { flexDirection: 'row', justifyContent: 'space-evenly', alignSelf: 'stretch' },
    picture: { width: 132, height: 175, resizeMode: 'contain', marginTop: spacing.large },
    text: { ...text.header4.normal, textAlign: 'center', marginTop: spacing.small },
    conclusion: { marginTop: spacing.large, marginBottom: 44 },
  });
