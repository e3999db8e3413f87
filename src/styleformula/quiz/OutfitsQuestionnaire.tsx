import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Select, SelectType } from '@/ui/controls/Select';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const reasons = () => [
  strings.outfitsQuestionnaire_q1,
  strings.outfitsQuestionnaire_q2,
  strings.outfitsQuestionnaire_q3,
  strings.outfitsQuestionnaire_q4,
  strings.outfitsQuestionnaire_q5,
  strings.outfitsQuestionnaire_q6,
  strings.outfitsQuestionnaire_q7,
  strings.outfitsQuestionnaire_q8,
  strings.outfitsQuestionnaire_q9,
];

/** Asks why the user doesn't like an outfit. */
export function OutfitsQuestionnaire({ onAnswer }: { onAnswer: (reasons: string[]) => void }) {
  const styles = useStyles(pageStyles);
  const [picked, setPicked] = useState<string[]>([]);
  const press = (reason: string) =>
    setPicked(picked.includes(reason) ? picked.filter((other) => other !== reason) : [...picked, reason]);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        <Text role="heading" style={styles.title}>
          {strings.outfitsQuestionnaire_title}
        </Text>
        {reasons().map((reason) => (
          <Select
            key={reason}
            text={reason}
            type={SelectType.select}
            isActive={picked.includes(reason)}
            onSelect={() => press(reason)}
          />
        ))}
      </ScrollView>
      <LargeButton
        text={strings.button}
        withArrow
        disabled={!picked.length}
        onPress={() => onAnswer(picked)}
        style={styles.button}
      />
    </View>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    list: { gap: spacing.small, padding: spacing.medium },
    title: { ...text.header2.normal, textAlign: 'center', marginBottom: spacing.small },
    button: { margin: spacing.medium },
  });
