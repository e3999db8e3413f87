import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { basicColors } from '@/ui/colors';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LicenseType, openLicense } from '../legalPages';

/** The consent to the terms, with links to what is agreed to. */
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
      <Text style={styles.text}>
        {intro_terms1}
        <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.service)}>
          {intro_terms2}
        </Text>
        {intro_terms3}
        <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.privacy)}>
          {intro_terms4}
        </Text>
      </Text>
    </View>
  );
}

const rowStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    text: { ...text.paragraph1.normal, flexShrink: 1, textAlign: 'left' },
    link: { textDecorationLine: 'underline' },
  });
