import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useColorType } from '@/colortype/palettes';
import { strings } from '@/i18n/strings';
import { archetypeById } from '@/styletype/styleTypeTexts';
import type { Piece } from '../pieces';

export type StyleFormulaCard = {
  type: string;
  /** The user's type, or the invitation to find it out. */
  description: string;
  icons: readonly Piece[];
};

/** A summary of the user's style formula: color type, style type and body type. */
export function useStyleFormulaCards(): { cardsConfig: StyleFormulaCard[] } {
  const { accuracy, archetype_id, figure_type_id, gender } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const colorType = useColorType()?.title;
  const bodyType = figureTypes.find((type) => type.gender === gender && type.figure_type_id === figure_type_id)?.title;
  const isAnalyzed = accuracy?.personal_style;
  const cardsConfig: StyleFormulaCard[] = [
    {
      type: strings.colorType,
      description: (isAnalyzed ? colorType : strings.styleFormulaCards_colorTypeEmpty) ?? '',
      icons: ['color'],
    },
    {
      type: strings.filter_style,
      description: (isAnalyzed ? archetypeById(archetype_id) : strings.styleFormulaCards_styleTypeEmpty) ?? '',
      icons: ['print', 'fabric'],
    },
    {
      type: strings.bodyType,
      description: (figure_type_id ? bodyType : strings.styleFormulaCards_bodyTypeEmpty) ?? '',
      icons: ['shape'],
    },
  ];
  return { cardsConfig };
}
