import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { styleDrawings } from '../lookStyles';
import { Chip, ChipRow } from './Chips';

interface Props {
  /** Ids of the chosen occasions. An empty list means all. */
  chosen: readonly number[];
  onChoose: (ids: number[]) => void;
}

/** Filters by occasion: offers the occasions of the user's profile and those that are chosen. */
export function ActiveFiltersBar({ chosen, onChoose }: Props) {
  const { filters } = useAccountContext();
  const { lookStyles } = useHandbooksContext();
  const own = [...(filters?.look_style_ids ?? []), ...chosen];
  return (
    <ChipRow>
      <Chip label={strings.all} isSelected={chosen.length === 0} onPress={() => onChoose([])} />
      {lookStyles
        .filter(({ look_style_id }) => own.includes(look_style_id))
        .map(({ look_style_id: id, title }) => (
          <Chip
            key={id}
            label={title}
            icon={styleDrawings[id]?.icon}
            isSelected={chosen.includes(id)}
            onPress={() => onChoose([id])}
          />
        ))}
    </ChipRow>
  );
}
