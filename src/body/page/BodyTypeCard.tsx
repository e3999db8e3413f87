import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { bodyTypeTitle } from '../bodyTypes';
import { BodyTypeIcon } from '../parts/BodyTypeIcon';

/** The user's body type with its description, and a button to change it. */
export function BodyTypeCard({ onPress }: { onPress: () => void }) {
  const { figure_type_id } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const styles = useStyles(cardStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <BodyTypeIcon figureTypeId={figure_type_id} />
        <View style={styles.texts}>
          <Text style={styles.label}>{strings.bodyType}</Text>
          <Text style={styles.type}>{bodyTypeTitle(figure_type_id, figureTypes)}</Text>
        </View>
        <Icon name="edit" size={20} />
      </View>
      <Text style={styles.description}>{strings.bodyTypeCard_description}</Text>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.brandLight,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    texts: { flex: 1, gap: spacing.ultraSmall },
    label: { ...text.small.uppercase, opacity: 0.6 },
    type: text.header2.normal,
    description: text.paragraph1.normal,
  });
