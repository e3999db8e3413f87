import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { Partner } from '@/api/handbooks';
import { strings } from '@/i18n/strings';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { PartnerItem } from './PartnerItem';

interface Props {
  /** By default, the shops of the main screen. */
  data?: Partner[];
  /** By default, opens the shop's items. */
  onItemPress?: (partner: Partner) => void;
  withShopNames?: boolean;
  /** The style of the row's content. */
  style?: StyleProp<ViewStyle>;
}

/** Shops in a row. */
export function PartnersHorizontalList({ data, onItemPress, withShopNames, style }: Props) {
  const styles = useStyles(rowStyles);
  const { partnersDynamicIcons } = useHandbooksContext();
  const partners = data ?? partnersDynamicIcons.filter(({ static_resource }) => static_resource);
  const isLoading = partners.length === 0;
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      scrollEnabled={!isLoading}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, style]}
    >
      {isLoading ? (
        <View accessible role="progressbar" aria-label={strings.loading} style={styles.row}>
          {[1, 2, 3, 4, 5].map((each) => (
            <View key={each} style={styles.circle} />
          ))}
        </View>
      ) : (
        partners.map((partner) => (
          <PartnerItem
            key={partner.partner_id}
            partner={partner}
            withShopNames={withShopNames}
            onPress={onItemPress && (() => onItemPress(partner))}
          />
        ))
      )}
    </ScrollView>
  );
}

const rowStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 19 },
    circle: { width: 92, height: 92, borderRadius: 46, backgroundColor: colors.gray7 },
  });
