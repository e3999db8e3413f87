import { useState } from 'react';
import { ScrollView } from 'react-native';
import { heightInCm } from '@/general/height';
import { QuizTextEnterContainer } from '@/ui/inputs/QuizTextEnterContainer';

interface Props {
  /** The height that is known already, as it was typed; or an empty text. */
  answer: string;
  isFocused: boolean;
  handleOptionPress: (change: { answer: string }) => void;
}

/** Asks for the height in the unit of the known one. Without one, or once the unit was changed, the fields are empty. */
export function HeightEntry({ answer, isFocused, handleOptionPress }: Props) {
  const [isCM, setIsCM] = useState(answer !== '' && !answer.includes('.'));
  const [start, setStart] = useState(() => String(heightInCm(answer)));
  return (
    // above a keyboard, low windows have no room for all of it
    <ScrollView keyboardShouldPersistTaps="handled">
      <QuizTextEnterContainer
        newStyles
        showSwitcher
        initialValue={start}
        switcherState={isCM}
        setSwitcherState={(next) => {
          setStart('0');
          setIsCM(next);
        }}
        isInputFocused={isFocused}
        handleOptionPress={handleOptionPress}
      />
    </ScrollView>
  );
}
