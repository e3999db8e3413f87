import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useHint } from '@/state/hint';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { HangerCircle } from '../HangerCircle';

/** Explains how to shop with the stylist, in a shop or in the list of shops. Once closed, it shows nowhere any more. */
export function ShopWithStylistTip({ shopName }: { shopName?: string }) {
  const styles = useStyles(tipStyles);
  const { isClosed, close } = useHint('ShopWithStylistTip', '1');
  if (isClosed) return null;
  return (
    <View style={[styles.box, shopName ? styles.inShop : styles.onTheWay]}>
      {!shopName && <HangerCircle iconStyle={styles.badge} iconSize={18} />}
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {shopName
            ? `${strings.shopWithStylistTip_shop} ${shopName} ${strings.shopWithStylistTip_withStylist}`
            : strings.shopWithStylistTip_titlePlain}
        </Text>
        <Text style={styles.text}>{bodyFor(shopName)}</Text>
      </View>
      <DarkCloseButton size={16} onPress={close} style={styles.close} />
    </View>
  );
}

function bodyFor(shopName: string | undefined): ReactNode {
  const hanger = <HangerCircle />;
  if (!shopName) return `${strings.shopWithStylistTip_text1} ${strings.shopWithStylistTip_text2}`;
  if (shopName !== 'Zara') {
    return (
      <>
        {strings.shopWithStylistTip_text1_1}
        {hanger}
        {strings.shopWithStylistTip_text2_1} {strings.shopWithStylistTip_text3_1}
      </>
    );
  }
  return (
    <>
      {strings.shopWithStylistTip_textZara1}
      <Icon name="menu" size={20} style={{ marginBottom: -5 }} />
      {`${strings.shopWithStylistTip_textZara2}\n${strings.shopWithStylistTip_text1_1}`}
      {hanger}
      {strings.shopWithStylistTip_textZara3}
      {strings.shopWithStylistTip_textZara4}
    </>
  );
}

const tipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      marginHorizontal: spacing.medium,
      padding: spacing.medium,
      paddingRight: 40,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    inShop: { marginTop: spacing.small, marginBottom: spacing.small },
    onTheWay: { marginBottom: spacing.medium },
    badge: { width: 32, height: 32 },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: text.header3.normal,
    text: text.paragraph1.normal,
    close: { position: 'absolute', top: 0, right: 0 },
  });
