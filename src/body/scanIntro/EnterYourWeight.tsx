import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { poundsKgConvert } from '@/general/units';
import { strings } from '@/i18n/strings';
import { WeightMeasurementSystem } from '@/state/enums';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

export type Weight = { text: string; unit: WeightMeasurementSystem };

interface Props {
  weight: Weight;
  setWeight: (weight: Weight) => void;
  isCurrentSlide: boolean;
}

/** Asks for the weight. Switching the unit converts what was typed. */
export function EnterYourWeight({ weight: { text, unit }, setWeight, isCurrentSlide }: Props) {
  const field = useRef<TextInput>(null);
  const styles = useStyles(slideStyles);
  useEffect(() => {
    if (isCurrentSlide) field.current?.focus();
    else field.current?.blur();
  }, [isCurrentSlide]);

  function change(next: WeightMeasurementSystem) {
    if (next !== unit) setWeight({ unit: next, text: text && String(poundsKgConvert(Number(text), next)) });
  }

  return (
    <View style={styles.slide}>
      <Text role="heading" style={styles.title}>
        {strings.enterYourWeight}
      </Text>
      <View role="radiogroup" style={styles.units}>
        {([WeightMeasurementSystem.lb, WeightMeasurementSystem.kg] as const).map((each) => (
          <Touchable
            key={each}
            role="radio"
            aria-checked={each === unit}
            onPress={() => change(each)}
            style={[styles.unit, each === unit && styles.chosen]}
          >
            <Text style={[styles.unitText, each === unit && styles.chosenText]}>{strings[each]}</Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.fieldRow}>
        <TextInput
          ref={field}
          allowFontScaling={false}
          aria-label={strings.enterYourWeight}
          value={text}
          onChangeText={(typed) => setWeight({ unit, text: typed.replace(/\D/g, '') })}
          keyboardType="number-pad"
          maxLength={3}
          style={styles.field}
        />
        <Text style={styles.suffix}>{strings[unit]}</Text>
      </View>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { alignItems: 'center', gap: spacing.large, padding: spacing.large },
    title: { ...text.header2.normal, ...textSize(28, 34), fontWeight: '600', textAlign: 'center' },
    units: { flexDirection: 'row', gap: spacing.extraSmall },
    unit: {
      width: 100,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.gray16,
    },
    chosen: { backgroundColor: colors.carnation },
    unitText: text.paragraph1.bold,
    chosenText: { color: colors.white },
    fieldRow: {
      width: 155,
      height: 49,
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: 1,
      borderColor: colors.gray19,
    },
    field: {
      ...text.header2.normal,
      ...textSize(28, 34),
      fontWeight: '800',
      width: '100%',
      paddingHorizontal: 30,
      textAlign: 'center',
      outlineColor: 'transparent',
    },
    suffix: { position: 'absolute', right: 0, ...textSize(15), fontWeight: '600', color: colors.gray20 },
  });
