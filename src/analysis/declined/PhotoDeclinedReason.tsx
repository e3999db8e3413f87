import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColortypeTask } from '@/api/tasksAPI';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AlertBox } from '@/ui/alerts';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { reasonOf } from './reason';

type Props = {
  task: ColortypeTask;
  /** The photo can't be used at all. */
  isCrucial?: boolean;
  /** The color of the box for photos that may still be used. */
  mildColor?: string;
};

/** Tells what is wrong with a photo, and how to do better. */
export function PhotoDeclinedReason({ task, isCrucial = false, mildColor }: Props) {
  const styles = useStyles(boxStyles);
  const { text, description, isUnexpected } = reasonOf(task);
  useEffect(() => {
    if (isUnexpected) KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_unexpected_error_view);
    else KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_error_view, { message: text });
  }, [isUnexpected, text]);
  return (
    <AlertBox
      says={`${text}. ${description}`}
      style={[styles.box, isCrucial ? styles.crucial : mildColor ? { backgroundColor: mildColor } : undefined]}
    >
      <View style={styles.head}>
        <Icon name="warning" size={20} color={isCrucial ? styles.crucialMark.color : styles.title.color} />
        <Text style={styles.title}>{text}</Text>
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </AlertBox>
  );
}

const boxStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: { padding: spacing.medium, borderRadius: borderRadius.medium, backgroundColor: colors.veryPaleOrange },
    crucial: { backgroundColor: colors.spanishPink },
    crucialMark: { color: colors.carnation },
    head: { flexDirection: 'row', alignItems: 'center' },
    title: {
      ...text.paragraph1.uppercase,
      flexShrink: 1,
      marginLeft: spacing.extraSmall,
      fontWeight: '500',
      color: colors.black2,
    },
    description: { ...text.paragraph1.normal, marginTop: spacing.extraSmall },
  });
