import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { WhiteSheetPicture } from './WhiteSheetPicture';

/** Replaces the camera if the photo showed no white sheet of paper, and offers another try. */
export default function WhiteSheetError() {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { replace } = useTypedNavigation();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.button.margin) }]}>
      <NavBar title={strings.whiteSheetError_navbar} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {strings.whiteSheetError_title}
        </Text>
        <WhiteSheetPicture />
        <Text style={styles.text}>{strings.whiteSheetError_text}</Text>
      </ScrollView>
      <LargeButton
        text={strings.whiteSheetError_button}
        onPress={() => replace(ScreenNames.colorAnalysisCamera)}
        style={styles.button}
      />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      rowGap: spacing.large,
      padding: spacing.large,
    },
    title: { ...text.header2.normal, textAlign: 'center' },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center', opacity: 0.6 },
    button: { margin: spacing.medium, marginBottom: 0 },
  });
