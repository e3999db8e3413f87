import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useIndividualPalette } from '@/colortype/palettes';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The colors of the user's own face, before they confirm their color type. */
export default function IndividualPalette() {
  const colors = useIndividualPalette();
  const { replace } = useTypedNavigation();
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.individualPalette} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.panel}>
          <Text role="heading" style={styles.title}>
            {strings.individualPalette}
          </Text>
          <Text style={styles.text}>{strings.individualPaletteDescription3}</Text>
          <View style={styles.colors}>
            {colors.map((color, i) => (
              <View key={i} style={[styles.color, { backgroundColor: color }]} />
            ))}
          </View>
        </View>
      </ScrollView>
      <LargeButton
        withArrow
        text={strings.gotIt}
        textWeight="600"
        onPress={() => replace(ScreenNames.colorAnalysisResults, { taskPair: [], styleCourse: true })}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { padding: spacing.medium },
    panel: {
      gap: spacing.medium,
      padding: spacing.large,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    title: { ...text.display, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    colors: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.ultraSmall },
    color: { width: 72, height: 72, borderRadius: borderRadius.small },
    button: { margin: spacing.medium },
  });
