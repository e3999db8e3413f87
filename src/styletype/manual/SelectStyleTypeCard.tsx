import { StyleSheet } from 'react-native';
import { CheckmarkButton } from '@/ui/controls/CheckmarkButton';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleTypePictures } from '../parts/StyleTypePictures';
import { archetypeById } from '../styleTypeTexts';

type Props = {
  archeTypeId: number;
  /** A short description of the style type. */
  text?: string;
  active: boolean;
  onChoose: () => void;
};

/** A style type that can be chosen. */
export function SelectStyleTypeCard({ archeTypeId, text, active, onChoose }: Props) {
  const styles = useStyles(cardStyles);
  const name = archetypeById(archeTypeId) ?? '';
  return (
    <JitterTouchableOpacity
      role="radio"
      aria-checked={active}
      aria-label={name}
      onPress={onChoose}
      style={[styles.card, active && styles.active]}
    >
      <Text style={styles.name}>{name}</Text>
      <StyleTypePictures archetypeId={archeTypeId} />
      <Text style={styles.text}>{text}</Text>
      <CheckmarkButton active={active} />
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.small,
      padding: spacing.medium,
      borderWidth: 1,
      borderColor: colors.galleryGray,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    active: { borderColor: colors.black2 },
    name: { ...text.header2.normal, textAlign: 'center', textTransform: 'capitalize' },
    text: { ...text.paragraph1.normal, textAlign: 'center' },
  });
