import type { StyleProp, ViewStyle } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import type { LooksQuery } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import type { SubscriptionLooksParams } from './screens';

interface Props extends Pick<SubscriptionLooksParams, 'filter' | 'filtersBarDisabled' | 'getLooks'> {
  /** By default "Style Formula Outfits". */
  title?: string;
  looksFilters?: LooksQuery;
  hideActionButton?: boolean;
  /** More parameters for the screen of all outfits. */
  navParams?: Partial<SubscriptionLooksParams>;
  style?: StyleProp<ViewStyle>;
}

/** The title of a row of outfits, with a button that opens all of them. */
export function OutfitsHeader({ title, filter = LooksFilters.ALL, looksFilters, navParams, ...props }: Props) {
  const { accuracy } = useAccountContext();
  const navigation = useTypedNavigation();
  if (!accuracy?.personal_style) return null;

  function openAll() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainClickOutfitsViewAll, { filter });
    navigation.push(ScreenNames.subscriptionLooks, {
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
    <CarouselWrapper
      headerText={title ?? strings.styleFormulaOutfits}
      hideActionButton={props.hideActionButton}
      onActionButtonPress={openAll}
      style={[{ marginBottom: 0 }, props.style]}
    />
  );
}
