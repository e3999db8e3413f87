import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { ForwardArrow } from '@/ui/ForwardArrow';
import { Icon } from '@/ui/icons/Icon';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { PhotoDeclinedParams } from '../screens';
import { PhotoDeclinedReason } from './PhotoDeclinedReason';
import { PillButton } from './PillButton';

/**
 * Shows a selfie that the backend has declined, and why. It leads back to the screen that took the selfie, which is
 * still open.
 */
export default function PhotoDeclinedScreenWithOptions({ route }: ScreenProps<PhotoDeclinedParams>) {
  const { task, photo, hideUseCurrentOption = false, handleRetake, onUseCurrent, onBack } = route.params;
  const navigation = useTypedNavigation();
  const { selfieErrorRedesign } = useExperiments();
  const isRedesigned = selfieErrorRedesign.value;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const shown = photo ?? task.images?.[0]?.slices_info[1]?.url;

  const { useThisPhoto: newText, useCurrent: text } = strings;
  /** Ignores a second press while the page is closing: it must not act on the screen below. */
  const whileOpen = (action: () => void) => () => {
    if (navigation.isFocused()) action();
  };
  const retake = whileOpen(() => {
    if (handleRetake) return handleRetake();
    KivAnalytics.sendEvent(AnalyticsEventsEnum.magicErrorClickRetakeSelfie);
    navigation.pop();
  });
  const goOn = whileOpen(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.magicErrorClickUseCurrent);
    onUseCurrent?.(task);
    navigation.pop();
  });
  const goBack = whileOpen(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.magicErrorClickBack);
    onBack?.();
  });

  return (
    <View style={styles.page}>
      <Unrecorded style={StyleSheet.absoluteFill}>
        {shown ? <Image source={{ uri: shown }} style={styles.photo} /> : null}
      </Unrecorded>
      <NavBar dark onBackButtonPress={goBack} style={{ marginTop: top }} />
      <View style={[styles.panel, isRedesigned && styles.whitePanel, { paddingBottom: Math.max(bottom, 16) }]}>
        <PhotoDeclinedReason
          task={task}
          isCrucial={hideUseCurrentOption}
          mildColor={isRedesigned ? '#FFE0BBB2' : undefined}
        />
        <PillButton
          text={isRedesigned ? strings.retakePhoto : strings.retake}
          onPress={retake}
          leftIcon={<Icon name="retake" size={18} />}
          style={isRedesigned && styles.greyish}
        />
        {!hideUseCurrentOption && (
          <PillButton
            text={isRedesigned ? newText : text}
            onPress={goOn}
            rightIcon={isRedesigned ? undefined : <ForwardArrow />}
            style={isRedesigned ? styles.black : styles.glass}
            textStyle={styles.onDark}
          />
        )}
      </View>
    </View>
  );
}

const pageStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.black2 },
    photo: { width: '100%', height: '100%', resizeMode: 'cover' },
    panel: { padding: spacing.medium, rowGap: spacing.small },
    whitePanel: {
      backgroundColor: colors.white,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
    },
    greyish: { backgroundColor: colors.grayish },
    glass: { backgroundColor: 'rgba(52, 52, 52, 0.3)' },
    black: { backgroundColor: colors.black },
    onDark: { color: colors.white, fontWeight: 'bold' },
  });
