import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { archetypeById } from '@/styletype/styleTypeTexts';
import { DiscoverBlock } from './DiscoverBlock';

type Props = { onDiscover: () => void };

export function ColorTypeBlock(props: Props) {
  return (
    <DiscoverBlock
      icons={['color']}
      title={strings.colorType}
      text={strings.colorTypeBlockText}
      buttonText={strings.discoverColorPalette}
      {...props}
    />
  );
}

/**
 * In the experiment with the style formula's quiz, this block and the next one explain what the type is good for,
 * instead of naming the user's own.
 */
export function StyleTypeBlock({ archetypeId, ...props }: Props & { archetypeId: number | null }) {
  const { quizStyleFormula } = useExperiments();
  const texts = quizStyleFormula.value
    ? { title: strings.filter_style, text: strings.styleTypeBlockText }
    : { caption: strings.yourStyleType, title: archetypeById(archetypeId) ?? '' };
  return (
    <DiscoverBlock icons={['print', 'fabric']} buttonText={strings.discoverYourStyleGuide} {...texts} {...props} />
  );
}

export function FigureTypeBlock({ figureTypeId, ...props }: Props & { figureTypeId: number | null }) {
  const { quizStyleFormula } = useExperiments();
  const { figureTypes } = useHandbooksContext();
  const texts = quizStyleFormula.value
    ? { title: strings.bodyType, text: strings.bodyTypeBlockText }
    : {
        caption: strings.yourBodyType,
        title: figureTypes.find((type) => type.figure_type_id === figureTypeId)?.title ?? '',
      };
  return <DiscoverBlock icons={['shape']} buttonText={strings.discoverYourBodyType} {...texts} {...props} />;
}
