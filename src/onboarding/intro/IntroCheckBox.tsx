import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { basicColors } from '@/ui/colors';
import { CheckBox } from '@/ui/controls/CheckBox';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LegalText } from '../LegalText';

/** The check box for agreeing to the terms, with links to them. */
export function IntroCheckBox({ onCheck }: { onCheck: (isChecked: boolean) => void }) {
  const styles = useStyles(rowStyles);
  const { intro_terms1, intro_terms2, intro_terms3, intro_terms4 } = strings;
  return (
    <View style={styles.row}>
      <CheckBox
        color={basicColors.black}
        testID="introCheckbox"
        aria-label={intro_terms1 + intro_terms2 + intro_terms3 + intro_terms4}
        onChecked={onCheck}
      />
      <LegalText parts={[intro_terms1, intro_terms2, intro_terms3, intro_terms4]} style={styles.text} />
    </View>
  );
}

const rowStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    text: { ...text.paragraph1.normal, flexShrink: 1, textAlign: 'left' },
  });
