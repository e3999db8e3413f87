import { strings } from '@/i18n/strings';
import { LooksFilters } from '@/state/enums';
import type { IconName } from '@/ui/icons/Icon';
import { Chip, ChipRow } from './Chips';

interface Props {
  filterState?: LooksFilters;
  handleFilterPress: (filter: LooksFilters) => void;
  disabled?: boolean;
}

/** Chooses what the outfits are made from: the style formula, one garment, or the closet. */
export function FilterBar({ filterState, handleFilterPress, disabled }: Props) {
  const buttons: [LooksFilters, IconName, string][] = [
    [LooksFilters.ALL, 'styleFormula', strings.filter_both],
    [LooksFilters.GET_INSPIRED, 'generateOutfits', strings.filter_howToWear],
    [LooksFilters.WARDROBE, 'wardrobe', strings.filter_myWardrobe],
  ];
  return (
    <ChipRow>
      {buttons.map(([filter, icon, label]) => (
        <Chip
          key={filter}
          label={label}
          icon={icon}
          isSelected={filter === filterState}
          onPress={disabled ? undefined : () => handleFilterPress(filter)}
        />
      ))}
    </ChipRow>
  );
}
