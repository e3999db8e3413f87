import { StyleSheet } from 'react-native';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { spacing } from '@/ui/theme';
import { OutfitsBlock } from './OutfitsBlock';
import { OutfitBlockType } from './OutfitsBlockList';

/** Outfits that follow the user's style formula, with a button that opens all of them. */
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

/** On a page with the usual margins, the row extends to the edges of the window. */
const styles = StyleSheet.create({ section: { marginHorizontal: -spacing.medium } });
