import { StyleSheet, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { DialogueOption } from '../messages';
import { removeIconsFromChatMessage } from './parseChatMessage';

interface Props {
  options: readonly DialogueOption[];
  onPress: (option: DialogueOption) => void;
  /** The items below. "View all" opens them on a page of their own. */
  items?: ClothingItem[];
}

/** The options above a message's items. */
export function TopActionsBlock({ options, onPress, items }: Props) {
  const styles = useStyles(topStyles);
  const navigation = useTypedNavigation();
  return (
    <View style={styles.row}>
      {options.map((option) => (
        <Touchable key={option.display_text} onPress={() => onPress(option)} style={styles.pill}>
          <Text style={styles.label}>{removeIconsFromChatMessage(option.display_text).trim()}</Text>
        </Touchable>
      ))}
      {items && (
        <Touchable onPress={() => navigation.push(ScreenNames.clothingItemsList, { data: items })} style={styles.pill}>
          <Text style={styles.label}>{strings.viewAllItems}</Text>
          <Icon name="arrowUpRight" size={16} color={styles.arrow.color} />
        </Touchable>
      )}
    </View>
  );
}

const topStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: spacing.extraSmall,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.small,
    },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.ultraSmall,
      paddingVertical: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.gray22,
    },
    label: text.paragraph1.normal,
    arrow: { color: colors.carnation },
  });
