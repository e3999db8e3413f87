import { StyleSheet } from 'react-native';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { spacing } from '@/ui/theme';
import { OutfitsBlock } from './OutfitsBlock';
import { OutfitBlockType } from './OutfitsBlockList';

/** Outfits that follow the user's style formula, and the way to all of them. */
export function StyleFormulaOutfits({ headerText, onOpenAll }: { headerText: string; onOpenAll?: () => void }) {
  const navigation = useTypedNavigation();
  function openAll() {
    navigation.push(ScreenNames.subscriptionLooks, {
      filter: LooksFilters.ALL,
      fromScreen: getCurrentRoute(navigation)?.name,
    });
    onOpenAll?.();
  }
  return (
    <CarouselWrapper headerText={headerText} onActionButtonPress={openAll} style={styles.section}>
      <OutfitsBlock withStorage={false} type={OutfitBlockType.styleFormula} />
    </CarouselWrapper>
  );
}

/** As wide as the window, on a page with the usual margins: the row runs out of it. */
const styles = StyleSheet.create({ section: { marginHorizontal: -spacing.medium } });
