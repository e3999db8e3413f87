import { ScrollView, StyleSheet, View } from 'react-native';
import { Slides } from '@/analysis/Slides';
import { heightInCm, isHeight } from '@/general/height';
import { strings } from '@/i18n/strings';
import { Select, SelectType } from '@/ui/controls/Select';
import { Icon } from '@/ui/icons/Icon';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { GenderSelect } from '../answers/GenderSelect';
import { BrandsImages } from '../BrandsImages';
import { figureOption } from '../figureOptions';
import { HeightEntry } from '../HeightEntry';
import { HowStyleFormulaWorks } from '../parts/HowStyleFormulaWorks';
import { QuizGridOptionsContainer } from '../QuizGridOptionsContainer';
import { SlideHeading } from '../slides/SlideHeading';
import { StepSlides } from '../slides/StepSlides';
import { StorySlide } from '../slides/StorySlide';
import type { Answer, Asking, Slide } from './questions';

interface Props {
  slide: Slide;
  answer: Answer | undefined;
  setAnswer: (answer: Answer | undefined) => void;
  isCurrent: boolean;
  /** Called by slides that have a button of their own. */
  onFinishPress: () => void;
}

/** What a slide shows above its button. */
export function SlideBody({ slide, answer, setAnswer, isCurrent, onFinishPress }: Props) {
  const styles = useStyles(bodyStyles);
  switch (slide.kind) {
    case 'formula':
      return <HowStyleFormulaWorks />;
    case 'selfie':
      return <Slides onFinishPress={onFinishPress} />;
    case 'steps':
      return <StepSlides step={slide.step} checked={slide.checked} start={isCurrent} />;
    case 'outfits':
      return <DailyOutfitsSuggestion />;
    case 'figure':
      return (
        <View style={styles.body}>
          <SlideHeading>{strings.figure_title}</SlideHeading>
          <Text style={styles.text}>{strings.figure_description}</Text>
          <QuizGridOptionsContainer
            options={figureOption.slice(0, 4)}
            answerState={answer}
            handleOptionPress={(press) => setAnswer(press.answer)}
          />
        </View>
      );
    case 'height':
      return (
        <View style={styles.body}>
          <SlideHeading>{strings.changeHeight_title}</SlideHeading>
          <HeightEntry
            answer={String(answer ?? '')}
            isFocused={isCurrent}
            handleOptionPress={({ answer: height }) => setAnswer(isHeight(height) ? heightInCm(height) : undefined)}
          />
        </View>
      );
    default:
      return <Options question={slide} answer={answer} setAnswer={setAnswer} />;
  }
}

/** The options of a question. A question of the kind 'several' takes more than one. */
function Options({ question, answer, setAnswer }: Pick<Props, 'answer' | 'setAnswer'> & { question: Asking }) {
  const { kind, title, options = [], hasBrands } = question;
  const styles = useStyles(bodyStyles);
  const chosen = [answer ?? []].flat();

  function press(option: number) {
    if (kind !== 'several') return setAnswer(option);
    setAnswer(chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option]);
  }

  return (
    <ScrollView contentContainerStyle={styles.options}>
      <SlideHeading style={styles.title}>{title}</SlideHeading>
      {options.map((text, i) =>
        kind === 'genders' ? (
          <GenderSelect
            key={text}
            text={text}
            isActive={chosen.includes(i + 1)}
            onSelect={() => press(i + 1)}
            size={tileSize}
          />
        ) : (
          <View key={text} style={styles.option}>
            <Select
              text={text}
              type={kind === 'several' ? SelectType.select : SelectType.radio}
              isActive={chosen.includes(i + 1)}
              onSelect={() => press(i + 1)}
              brandIcons={hasBrands && <BrandsImages optionId={i} />}
            />
          </View>
        ),
      )}
    </ScrollView>
  );
}

/** Explains how outfits become favorites. */
function DailyOutfitsSuggestion() {
  const styles = useStyles(bodyStyles);
  const { colors } = useTheme();
  return (
    <View style={styles.body}>
      <StorySlide
        picture={require('../../../assets/images/onboarding/dailyOutfits.png')}
        title={strings.dailyOutfitsSuggestion_title}
      />
      <View style={styles.hint}>
        <Text style={[styles.text, styles.inLine]}>{strings.dailyOutfitsSuggestion_descriptions.trim()}</Text>
        <Icon name="heart" size={20} color={colors.carnation} />
      </View>
    </View>
  );
}

const tileSize = getScreenSize().width / 2 - 24;

const bodyStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    body: { flex: 1, gap: spacing.extraSmall, paddingTop: spacing.medium },
    text: {
      ...text.header4.normal,
      paddingHorizontal: spacing.medium,
      fontWeight: '400',
      ...textSize(16, 22),
      textAlign: 'center',
      color: colors.gray3,
    },
    options: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      gap: spacing.small,
      padding: spacing.medium,
    },
    title: { width: '100%', marginBottom: spacing.small },
    option: { width: '100%' },
    inLine: { paddingHorizontal: 0 },
    hint: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: spacing.ultraSmall,
      marginBottom: spacing.extraLarge,
    },
  });
