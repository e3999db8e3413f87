import { Palette } from '../Palette';
import { StyledInput, type StyledInputProps } from './StyledInput';

/** One field of a form: its value, what to do with a new text, and what to do when the user leaves the field. */
export interface FieldBinding {
  value: string;
  onChange: (text: string) => void;
  onBlur?: () => void;
}

type Props = Omit<StyledInputProps, 'value'> & { input: FieldBinding };

/** A `StyledInput` bound to a field of a form. */
export function FieldInput({ input, ...props }: Props) {
  return (
    <StyledInput
      selectionColor={Palette.annotationColor}
      value={input.value}
      onBlur={input.onBlur}
      onChangeText={input.onChange}
      {...props}
    />
  );
}
