import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { ColorPalleteNew } from '../ColorPalleteNew';

type Props = {
  title: string;
  /** One text for each line. */
  question: string[];
  /** Colors as "#RRGGBB". */
  palette: string[];
  photo: string;
  isSaving?: boolean;
  onYes: () => void;
  onNo: () => void;
};

/** A palette around the user's face, and the question whether the user likes it. */
export function ColorsQuestion({ title, question, palette, photo, isSaving = false, onYes, onNo }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  const unlessSaving = (answer: () => void) => () => {
    if (!isSaving) answer();
  };
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <View role="heading">
          {question.map((line) => (
            <Text key={line} style={styles.question}>
              {line}
            </Text>
          ))}
        </View>
        <ColorPalleteNew pallete={palette} photo={photo} opens />
      </ScrollView>
      <View style={styles.buttons}>
        <LargeButton
          text={strings.colorAnalysisResult_looksGreat}
          textWeight="600"
          isLoading={isSaving}
          onPress={unlessSaving(onYes)}
        />
        <LargeButton
          text={strings.colorAnalysisResult_chooseNewOnes}
          textWeight="600"
          activeButtonColor={colors.grayish}
          activeTextColor={colors.black}
          onPress={unlessSaving(onNo)}
        />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'space-evenly',
      rowGap: spacing.small, // on the smallest phones `space-evenly` leaves no space between them
      padding: spacing.medium,
    },
    question: { ...text.header1.normal, textAlign: 'center' },
    buttons: { rowGap: spacing.small, padding: spacing.medium },
  });
