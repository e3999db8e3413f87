import { StyleSheet, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import type { LooksQuery } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { SubscriptionLooksParams } from './screens';

interface Props extends Pick<SubscriptionLooksParams, 'filter' | 'filtersBarDisabled' | 'getLooks'> {
  /** "Style Formula Outfits" unless given. */
  title?: string;
  looksFilters?: LooksQuery;
  hideActionButton?: boolean;
  /** More for the screen of all outfits. */
  navParams?: Partial<SubscriptionLooksParams>;
  style?: StyleProp<ViewStyle>;
}

/** The title of a row of outfits, with the way to all of them. */
export function OutfitsHeader({ title, filter = LooksFilters.ALL, looksFilters, navParams, ...props }: Props) {
  const { accuracy } = useAccountContext();
  const navigation = useTypedNavigation();
  const styles = useStyles(headerStyles);
  if (!accuracy?.personal_style) return null;

  function openAll() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainClickOutfitsViewAll, { filter });
    navigation.navigate(ScreenNames.subscriptionLooks, {
      filter,
      fromScreen: getCurrentRoute(navigation)?.name,
      filtersBarDisabled: props.filtersBarDisabled,
      looksFilters,
      onlyLiked: looksFilters?.is_liked,
      ...navParams,
      getLooks: props.getLooks,
    });
  }
  return (
    <View style={[styles.row, props.style]}>
      <Text role="heading" style={styles.title}>
        {title ?? strings.styleFormulaOutfits}
      </Text>
      {!props.hideActionButton && (
        <JitterTouchableOpacity onPress={openAll} hitSlop={14}>
          <Text style={styles.action}>{strings.viewAll}</Text>
        </JitterTouchableOpacity>
      )}
    </View>
  );
}

const headerStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
    },
    title: { ...text.header2.normal, flexShrink: 1 },
    action: text.paragraph1.normal,
  });
