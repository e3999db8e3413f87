import { strings } from '@/i18n/strings';
import { figureOption } from '@/onboarding/figureOptions';
import { QuizGridOptionsContainer } from '@/onboarding/QuizGridOptionsContainer';
import { Question } from './Question';

/** `shape` is the number of the chosen body type's option. */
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
