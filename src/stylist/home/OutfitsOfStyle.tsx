import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { OutfitsBlock } from '@/looks/OutfitsBlock';
import { OutfitBlockType } from '@/looks/OutfitsBlockList';
import { OutfitsHeader } from '@/looks/OutfitsHeader';
import { StyleFormulaHorizontal } from '@/styleformula/StyleFormulaHorizontal';
import { spacing } from '@/ui/theme';

interface Props {
  title: string;
  /** Shows the user's style formula above the outfits. */
  withStyleFormula?: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Outfits that follow the user's style. Hidden until the style is known. */
export function OutfitsOfStyle({ title, withStyleFormula, onLayout }: Props) {
  const { accuracy } = useAccountContext();
  if (!accuracy.personal_style) return null;
  return (
    <View onLayout={onLayout} style={styles.block}>
      <OutfitsHeader title={title} />
      {withStyleFormula && <StyleFormulaHorizontal />}
      <OutfitsBlock type={OutfitBlockType.service} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginBottom: spacing.large } });
