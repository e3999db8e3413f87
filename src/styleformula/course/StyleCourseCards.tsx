import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleCourseCard } from './StyleCourseCard';
import { StyleCourseCompleted } from './StyleCourseCompleted';
import { useReportCourse } from './useReportCourse';
import { useStyleCourseCards } from './useStyleCourseCards';

/** The style course: shows new users step by step what the app can do. */
export function StyleCourseCards() {
  const { styleCourseCompleted } = useAccountContext();
  const cards = useStyleCourseCards();
  const { reportStart } = useReportCourse();
  const styles = useStyles(blockStyles);
  useFocusEffect(useCallback(() => reportStart(), [reportStart]));
  if (styleCourseCompleted) return <StyleCourseCompleted />;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {"Let's get started"}
      </Text>
      {cards.map((card, i) => (
        <StyleCourseCard key={card.type} card={card} isLast={i === cards.length - 1} />
      ))}
    </View>
  );
}

const blockStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({ block: { gap: spacing.small }, title: text.display });
