import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { deviceLocale } from '@/device/locale';
import { isIOS } from '@/device/platform';
import { strings } from '@/i18n/strings';
import { MeasurementLabel } from '../Text';
import type { Theme } from '../theme';
import { textSize } from '../typography';
import { useStyles } from '../useStyles';

interface Props {
  /** Centimetres "M", inches "I", feet and inches "F"; the device's unit unless given. */
  mode?: 'M' | 'I' | 'F';
  /** For devices that measure in inches: one field for inches in place of feet and inches. */
  preferInches?: boolean;
  /** The initial length; feet and inches as "5.10". */
  value?: string;
  /** Called with the length after each change, in the same form as `value`. */
  onValueChanged?: (value: string) => void;
}

/** A length, in one large field or two. */
export function MeasurementInput({ preferInches = false, value = '', onValueChanged, ...props }: Props) {
  const styles = useStyles(inputStyles);
  const mode = props.mode ?? (deviceLocale.metric ? 'M' : preferInches ? 'I' : 'F');
  const [[whole, inches], setParts] = useState(() => (mode === 'F' ? value.split('.') : [value]));
  const report = (nextWhole: string, nextInches?: string) => {
    setParts([nextWhole, nextInches ?? '']);
    onValueChanged?.(mode === 'F' ? `${nextWhole}.${nextInches || '0'}` : nextWhole);
  };
  if (mode !== 'F') {
    const isMetric = mode === 'M';
    const unit = isMetric ? strings.cm : strings.in;
    return (
      <View style={[styles.row, styles.single]}>
        <Field
          aria-label={unit}
          value={whole}
          maxLength={isMetric ? 3 : 4}
          keyboardType={isMetric ? 'number-pad' : 'decimal-pad'}
          onChangeText={(text) => report(text)}
        />
        <MeasurementLabel>{unit}</MeasurementLabel>
      </View>
    );
  }
  return (
    <View style={[styles.row, styles.double]}>
      <Field
        aria-label={strings.ft}
        value={whole}
        maxLength={1}
        keyboardType="number-pad"
        onChangeText={(text) => report(text, inches)}
      />
      <MeasurementLabel>{strings.ft}</MeasurementLabel>
      <Field
        aria-label={strings.in}
        value={inches}
        maxLength={2}
        keyboardType="number-pad"
        onChangeText={(text) => report(whole, text)}
      />
      <MeasurementLabel>{strings.in}</MeasurementLabel>
    </View>
  );
}

const digitWidth = 16;

function Field({ maxLength, ...props }: TextInputProps & { maxLength: number }) {
  const styles = useStyles(inputStyles);
  return (
    <TextInput
      allowFontScaling={false}
      {...props}
      maxLength={maxLength}
      style={[styles.field, { width: digitWidth * maxLength }]}
    />
  );
}

const inputStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 50,
      borderBottomWidth: 1,
      borderColor: colors.mirage,
    },
    single: { width: 102 },
    double: { width: 144 },
    field: {
      flexGrow: 1,
      fontFamily: 'Oswald',
      fontWeight: '300',
      ...textSize(isIOS ? 32 : 24, 47),
      color: colors.mirage,
      outlineStyle: 'solid', // the browser's own ring shows even without a color
      outlineColor: 'transparent',
      paddingVertical: isIOS ? undefined : 0,
    },
  });
