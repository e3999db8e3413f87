import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '../Text';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { BlackButton } from './BlackButton';
import { ElevationBlock } from './ElevationBlock';

interface Props {
  title: string;
  description: string;
  tip?: string;
  /** What the user will need, each an `ImageText`. */
  needsSegment: ReactNode;
  onPress: () => void;
}

/** One way to a more accurate profile. The whole card takes the press. */
export function ElevateProfileCard({ title, description, tip, needsSegment, onPress }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <ElevationBlock onPress={onPress} containerStyles={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{description}</Text>
      {tip && (
        <Text style={[styles.text, styles.tip]}>
          <Text style={styles.tipMark}>{strings.tip}</Text>
          {tip}
        </Text>
      )}
      <View style={styles.needs}>
        <Text style={styles.text}>{strings.youWillNeed}</Text>
        {needsSegment}
      </View>
      <BlackButton text={strings.start} textStyles={styles.capitals} style={styles.button} />
    </ElevationBlock>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'column', gap: spacing.extraSmall, borderWidth: 1, borderColor: colors.gray1 },
    title: text.header3.normal,
    text: text.small.normal,
    tip: { padding: spacing.extraSmall, borderRadius: borderRadius.ultraSmall, backgroundColor: colors.lightPurple },
    tipMark: { fontWeight: '700' },
    needs: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.extraSmall },
    button: { alignSelf: 'flex-start', marginTop: spacing.ultraSmall },
    capitals: { textTransform: 'uppercase' },
  });
