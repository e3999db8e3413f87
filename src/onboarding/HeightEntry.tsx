import { useState } from 'react';
import { ScrollView } from 'react-native';
import { heightAsTyped, heightInCm } from '@/general/height';
import { QuizTextEnterContainer } from '@/ui/inputs/QuizTextEnterContainer';

interface Props {
  /** The height known so far, as the user typed it, or an empty text. */
  answer: string;
  isFocused: boolean;
  handleOptionPress: (change: { answer: string }) => void;
}

/** Asks for the height, in the unit in which it was typed before. Switching the unit converts it. */
export function HeightEntry({ answer, isFocused, handleOptionPress }: Props) {
  const [isCM, setIsCM] = useState(answer !== '' && !answer.includes('.'));
  const [start, setStart] = useState(() => String(heightInCm(answer)));

  function changeUnit(next: boolean) {
    const height = heightAsTyped(answer, next);
    setStart(String(heightInCm(height)));
    setIsCM(next);
    if (height) handleOptionPress({ answer: height });
  }
  return (
    // above a keyboard, low windows have no room for all of it: it scrolls
    <ScrollView keyboardShouldPersistTaps="handled">
      <QuizTextEnterContainer
        newStyles
        showSwitcher
        initialValue={start}
        switcherState={isCM}
        setSwitcherState={changeUnit}
        isInputFocused={isFocused}
        handleOptionPress={handleOptionPress}
      />
    </ScrollView>
  );
}
