import { strings } from '@/i18n/strings';
import { figureOption } from '@/onboarding/figureOptions';
import { QuizGridOptionsContainer } from '@/onboarding/QuizGridOptionsContainer';
import { Question } from './Question';

/** `shape`: the option's number of the chosen body type. */
export function BodyTypeQuestion({ shape, onChange }: { shape: number; onChange: (shape: number) => void }) {
  return (
    <Question title={strings.retakeStyleType_title} text={strings.retakeStyleType_text}>
      <QuizGridOptionsContainer
        options={figureOption}
        answerState={shape}
        handleOptionPress={({ answer }) => onChange(answer)}
      />
    </Question>
  );
}
