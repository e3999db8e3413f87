import { StyleSheet } from 'react-native';
import { SelectableCard } from '@/ui/controls/SelectableCard';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleTypePictures } from '../parts/StyleTypePictures';
import { useStyleTypes } from '../useStyleTypes';

type Props = {
  archetypeId: number;
  isSelected: boolean;
  setIsSelected: () => void;
  /** The text before the name, including the line break. */
  text1: string;
};

/** One of two style types to choose from. */
export function StyleTypeSelectCard({ archetypeId, isSelected, setIsSelected, text1 }: Props) {
  const styles = useStyles(cardStyles);
  const name = useStyleTypes().titleOf(archetypeId);
  return (
    <SelectableCard isSelected={isSelected} setSelected={setIsSelected} name={name} style={styles.card}>
      <StyleTypePictures archetypeId={archetypeId} />
      <Text style={styles.text}>
        {text1}
        <Text style={styles.name}>{name}</Text>
      </Text>
    </SelectableCard>
  );
}

const cardStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    card: { height: 270 },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center', marginTop: spacing.small },
    name: { fontWeight: '500', textTransform: 'capitalize' },
  });
