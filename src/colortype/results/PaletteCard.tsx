import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ElevationBlock } from '@/ui/controls/ElevationBlock';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  title: string;
  text: string;
  /** Without it the card can't be pressed: there is nothing to open yet. */
  onPress?: () => void;
  children: ReactNode;
}

/** The first colors of a palette. A press anywhere on the card opens the whole palette. */
export function PaletteCard({ title, text, onPress, children }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <ElevationBlock onPress={onPress} containerStyles={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Icon name="forward" />
      </View>
      <Text style={styles.text}>{text}</Text>
      {children}
    </ElevationBlock>
  );
}

const cardStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'column',
      padding: spacing.medium - 1,
      paddingTop: spacing.medium - 1,
      borderWidth: 1,
      borderColor: colors.gray1,
    },
    heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { ...text.header2.normal, flexShrink: 1 },
    text: { ...text.paragraph1.normal, marginTop: spacing.extraSmall, marginBottom: spacing.medium },
  });
