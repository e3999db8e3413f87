import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { Input } from './Input';
import { startTexts } from './startTexts';

interface Props {
  /** The initial length: centimetres, as text. */
  initialValue?: string;
  isCM: boolean;
  /** Shows one field for inches in place of feet and inches. */
  inchOnly?: boolean;
  handleCMInputChange: (text: string) => void;
  handleFTInputChange: (text: string) => void;
  handleINInputChange: (text: string) => void;
  CMInputRef?: Ref<TextInput>;
  /** The field for feet, or the one for inches if `inchOnly` is set. */
  FTInputRef?: Ref<TextInput>;
  INInputRef?: Ref<TextInput>;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The onboarding's look: large digits over a line. */
  newStyles?: boolean;
}

/** The fields for a length. Each begins anew when the unit changes, and then keeps what is typed. */
export function DimensionsInputs({ initialValue, isCM, inchOnly = false, newStyles = false, ...props }: Props) {
  const styles = useStyles(fieldStyles, newStyles);
  const start = startTexts(initialValue, inchOnly);
  const cm = { unit: 'CM', maxLength: 3, start: start.cm, onChange: props.handleCMInputChange, ref: props.CMInputRef };
  const ft = { unit: 'FT', maxLength: 1, start: start.ft, onChange: props.handleFTInputChange, ref: props.FTInputRef };
  const inches = { unit: 'IN', maxLength: 2, start: start.inch, onChange: props.handleINInputChange };
  const fields = isCM
    ? [cm]
    : inchOnly
      ? [{ ...inches, ref: props.FTInputRef }]
      : [ft, { ...inches, ref: props.INInputRef }];
  return (
    <View style={[styles.row, props.style]}>
      {fields.map(({ ref, ...field }) => (
        <LengthField key={field.unit} {...field} inputRef={ref} editable={props.editable} newStyles={newStyles} />
      ))}
    </View>
  );
}

interface FieldProps {
  unit: string;
  maxLength: number;
  start: string;
  onChange: (text: string) => void;
  inputRef?: Ref<TextInput>;
  editable?: boolean;
  newStyles: boolean;
}

function LengthField({ unit, maxLength, start, onChange, inputRef, editable, newStyles }: FieldProps) {
  const styles = useStyles(fieldStyles, newStyles);
  const [text, setText] = useState(start);
  const [isFocused, setIsFocused] = useState(false);

  /** A computer's keyboard has more than digits. */
  function change(typed: string) {
    const digits = typed.replace(/\D/g, '');
    setText(digits);
    onChange(digits);
  }

  return (
    <View style={styles.field}>
      <Input
        ref={inputRef}
        aria-label={unit}
        value={text}
        onChangeText={change}
        editable={editable}
        keyboardType="number-pad"
        maxLength={maxLength}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.input, isFocused && styles.focused]}
      />
      <Text style={styles.unit}>{unit}</Text>
    </View>
  );
}

const fieldStyles = ({ colors, text, spacing }: Theme, isNew: boolean) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', gap: isNew ? spacing.extraLarge : spacing.medium },
    field: { flexDirection: 'row', alignItems: isNew ? 'baseline' : 'center', gap: spacing.extraSmall },
    input: isNew
      ? {
          ...text.header1.normal,
          width: 84,
          height: 56,
          paddingHorizontal: 0,
          textAlign: 'center',
          color: colors.black1,
          borderRadius: 0,
          borderBottomWidth: 1,
          borderColor: colors.gray5,
          backgroundColor: 'transparent',
          shadowOpacity: 0,
          elevation: 0,
          outlineColor: 'transparent',
        }
      : { ...text.header4.normal, width: 72, textAlign: 'center' },
    focused: { borderColor: colors.Red },
    unit: { ...text.header4.normal, color: colors.gray2 },
  });
