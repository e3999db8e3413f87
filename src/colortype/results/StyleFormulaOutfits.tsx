import { StyleSheet } from 'react-native';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { OutfitBlockType } from '@/looks/OutfitsBlockList';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { spacing } from '@/ui/theme';

/** Outfits in the user's colors, and the way to all of them. */
export function StyleFormulaOutfits() {
  const navigation = useTypedNavigation();
  const openAll = () =>
    navigation.navigate(ScreenNames.subscriptionLooks, {
      filter: LooksFilters.ALL,
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  return (
    <CarouselWrapper headerText={strings.styleFormulaOutfits} onActionButtonPress={openAll} style={styles.section}>
      <OutfitsBlock withStorage={false} type={OutfitBlockType.styleFormula} />
    </CarouselWrapper>
  );
}

/** As wide as the window: the row runs out of it. */
const styles = StyleSheet.create({ section: { minHeight: 350, marginHorizontal: -spacing.medium } });
