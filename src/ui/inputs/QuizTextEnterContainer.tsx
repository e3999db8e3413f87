import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Switcher } from '../controls/Switcher';
import { DimensionsInputs } from './DimensionsInputs';
import { startTexts } from './startTexts';

interface FieldsProps {
  /** Centimetres, as text. */
  initialValue?: string;
  /** Called at every change with the fields' content: "170", or feet and inches as "5.7", or inches alone as ".36". */
  handleOptionPress: (change: { answer: string }) => void;
  /** True for centimetres. */
  switcherState: boolean;
  inchOnly?: boolean;
  /** While true, the first field has the focus. */
  isInputFocused?: boolean;
  editable?: boolean;
  newStyles?: boolean;
}

interface Props extends FieldsProps {
  setSwitcherState?: (isCM: boolean) => void;
  showSwitcher?: boolean;
}

/** Asks for a length, in centimetres or inches. Callers check and convert it. */
export function QuizTextEnterContainer({ setSwitcherState, showSwitcher = false, ...fields }: Props) {
  const { switcherState, handleOptionPress, newStyles } = fields;

  function change(isCM: boolean) {
    handleOptionPress({ answer: '' });
    setSwitcherState?.(isCM);
  }

  return (
    <View style={[styles.column, newStyles && styles.centered]}>
      {showSwitcher && (
        <Switcher
          firstValue="INCH"
          zeroValue="CM"
          switcherDefaultState={switcherState}
          onSwitchChange={change}
          newStyles={newStyles}
        />
      )}
      <LengthFields key={String(switcherState)} {...fields} />
    </View>
  );
}

/** The fields of one unit. Feet and inches are reported together, exactly as both fields show them. */
function LengthFields({ handleOptionPress, switcherState: isCM, isInputFocused = false, ...fields }: FieldsProps) {
  const shown = useRef(startTexts(fields.initialValue, fields.inchOnly));
  const cmField = useRef<TextInput>(null);
  const feetField = useRef<TextInput>(null);
  const inchField = useRef<TextInput>(null);

  useEffect(() => {
    // on a slow phone the user may be typing in the second field by now
    if (isInputFocused && !inchField.current?.isFocused()) (cmField.current ?? feetField.current)?.focus();
  }, [isInputFocused]);

  function report(change: { ft: string } | { inch: string }) {
    shown.current = { ...shown.current, ...change };
    handleOptionPress({ answer: `${shown.current.ft}.${shown.current.inch}` });
  }

  return (
    <DimensionsInputs
      {...fields}
      isCM={isCM}
      handleCMInputChange={(answer) => handleOptionPress({ answer })}
      handleFTInputChange={(ft) => report({ ft })}
      handleINInputChange={(inch) => report({ inch })}
      CMInputRef={cmField}
      FTInputRef={feetField}
      INInputRef={inchField}
    />
  );
}

const styles = StyleSheet.create({ column: { gap: 32 }, centered: { gap: 24, alignItems: 'center', padding: 16 } });
