import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { spacing } from '@/ui/theme';
import { GenderSelectNew } from './GenderSelectNew';

interface Props {
  /** The department that the user has chosen before. */
  initialValue?: string;
  handleGenderSelect: (gender: string) => void;
}

/** Asks in which department the user shops. The answer is English in every language. */
export function GenderSlideContainer({ initialValue = '', handleGenderSelect }: Props) {
  const [chosen, setChosen] = useState(initialValue);

  function choose(gender: string) {
    setChosen(gender);
    handleGenderSelect(gender);
  }

  return (
    <View role="radiogroup" style={styles.row}>
      {['Female', 'Male'].map((gender) => (
        <GenderSelectNew
          key={gender}
          text={gender === 'Male' ? strings.genderMale : strings.genderFemale}
          isActive={gender === chosen}
          onSelect={() => choose(gender)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.small, padding: spacing.medium },
});
