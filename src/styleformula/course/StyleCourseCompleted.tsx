import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHint } from '@/state/hint';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { CloseButton } from '@/ui/buttons';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useReportCourse } from './useReportCourse';

/** Congratulates the user on finishing the course, until they close it. */
export function StyleCourseCompleted() {
  const { isDue, close } = useHint(AsyncStorageKeys.styleCourseHidden, '"true"');
  const { reportEnd } = useReportCourse();
  const styles = useStyles(cardStyles);
  useEffect(() => reportEnd(), [reportEnd]);
  if (!isDue) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {'Congratulations on finishing\nthe course!'}
        </Text>
        <CloseButton size={16} onPress={close} />
      </View>
      <Text style={styles.text}>You now have access to all app features</Text>
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.small,
      padding: spacing.large,
      borderRadius: borderRadius.large,
      backgroundColor: colors.black2,
    },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    title: { ...text.header3.bold, color: colors.white },
    text: { ...text.paragraph1.normal, color: colors.white },
  });
