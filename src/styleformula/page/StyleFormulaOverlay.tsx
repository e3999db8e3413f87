import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { CloseButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useBackCloses } from '@/ui/useBackCloses';
import { useStyles } from '@/ui/useStyles';
import { MyStyleFormulaV2Content } from '../MyStyleFormulaV2Content';

export default function StyleFormulaOverlay({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const styles = useStyles(overlayStyles);
  useBackCloses(true, onClose);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.bar}>
        <CloseButton onPress={onClose} color={colors.black2} />
        <Text role="heading" style={styles.title}>
          {strings.styleFormula_navbar}
        </Text>
      </View>
      <MyStyleFormulaV2Content />
    </View>
  );
}

const overlayStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { ...StyleSheet.absoluteFill, backgroundColor: colors.grayish },
    bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: spacing.medium },
    title: { ...text.header2.normal, fontWeight: '600', flex: 1, marginRight: spacing.large, textAlign: 'center' },
  });
