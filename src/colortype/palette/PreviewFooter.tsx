import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';

/** The way on from a palette that is only to look at. The colors fade out behind it. */
export function PreviewFooter({ onContinue }: { onContinue?: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={[styles.band, { height: 70 + bottom }]}>
      <LargeButton text={strings.gotIt} textWeight="600" withArrow onPress={onContinue} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingHorizontal: 16 },
});
