import { strings } from '@/i18n/strings';
import { HeightEntry } from '@/onboarding/HeightEntry';
import { Question } from './Question';

type Props = {
  /** In centimetres, or as feet, a point and inches. */
  height: string;
  isFocused: boolean;
  onChange: (height: string) => void;
};

export function HeightQuestion({ height, isFocused, onChange }: Props) {
  return (
    <Question title={strings.changeHeight_title}>
      <HeightEntry answer={height} isFocused={isFocused} handleOptionPress={({ answer }) => onChange(answer)} />
    </Question>
  );
}
