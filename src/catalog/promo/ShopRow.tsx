import { StyleSheet } from 'react-native';
import type { Partner } from '@/api/handbooks';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Leads to the offers of one shop. */
export function ShopRow({ partner: { display_name, partner_id } }: { partner: Partner }) {
  const styles = useStyles(rowStyles);
  const { navigate } = useTypedNavigation();
  return (
    <JitterTouchableOpacity
      onPress={() => navigate(ScreenNames.coupons, { title: display_name, partner_id })}
      style={styles.row}
    >
      <Text style={styles.name}>{display_name}</Text>
      <Icon name="forward" size={18} />
    </JitterTouchableOpacity>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: spacing.mediumPlus,
      borderBottomWidth: 1,
      borderBottomColor: colors.gray1,
    },
    name: { ...text.header4.normal, flexShrink: 1 },
  });
