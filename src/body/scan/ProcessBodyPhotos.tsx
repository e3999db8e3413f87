import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProgressBottomButtonNew } from '@/analysis/ProgressBottomButtonNew';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { BodyPhotos } from '../screens';
import { useBodyScan } from './useBodyScan';

/** Has the body measured from the two photos, and shows the progress. */
export default function ProcessBodyPhotos({ route }: ScreenProps<BodyPhotos>) {
  const { progress, lastStop, saveAgain } = useBodyScan(route.params);
  const styles = useStyles(pageStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Unrecorded style={styles.photo}>
        <Image source={{ uri: route.params.sidePhoto }} style={StyleSheet.absoluteFill} />
      </Unrecorded>
      {saveAgain ? (
        <LargeButton
          text={strings.internetNotAvailable_button}
          onPress={saveAgain}
          style={[styles.button, { marginBottom: Math.max(bottom, 16) }]}
        />
      ) : (
        <ProgressBottomButtonNew
          bottomBar
          text={strings.scanning}
          progress={progress}
          duration={11_000}
          secondPartStartsAt={lastStop}
        />
      )}
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    photo: { flexShrink: 1, height: '90%' },
    button: { marginHorizontal: spacing.medium },
  });
