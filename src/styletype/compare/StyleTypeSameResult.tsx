import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleTypePictures } from '../parts/StyleTypePictures';
import { useStyleTypes } from '../useStyleTypes';

/** Tells the user that the newly found style type is the one they have already. */
export function StyleTypeSameResult({ archetypeId, isQuiz }: { archetypeId: number; isQuiz: boolean }) {
  const styles = useStyles(pageStyles);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.title}>
        {isQuiz ? strings.styleTypeSameResult_title2 : strings.styleTypeSameResult_title}
      </Text>
      <Text style={styles.text}>{strings.styleTypeSameResult_text}</Text>
      <StyleTypePictures archetypeId={archetypeId} />
      <Text style={styles.name}>{useStyleTypes().titleOf(archetypeId)}</Text>
    </ScrollView>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium, padding: spacing.large },
    title: { ...text.header2.normal, textAlign: 'center' },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
    name: { ...text.header3.normal, textAlign: 'center', textTransform: 'capitalize' },
  });
