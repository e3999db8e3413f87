import { type StyleProp, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { ButtonForCard } from '../parts/ButtonForCard';
import { noVerdictStyles } from './noVerdictStyles';

/** Shown instead of the result until the user's types are known. Leads to the selfie that finds them. */
export function StyleInvitation({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(noVerdictStyles);
  const { takeSelfie } = usePSCompleted();
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>{strings.styleFormula_myStyleInvitation}</Text>
      <ButtonForCard text={strings.cosmetics_start} onPress={takeSelfie} />
    </View>
  );
}
