import { Image, StyleSheet } from 'react-native';
import { ElevationBlock } from '@/ui/controls/ElevationBlock';
import { SelectableCard } from '@/ui/controls/SelectableCard';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { HorizontalPalette } from './HorizontalPalette';

type Props = {
  isSelected: boolean;
  setIsSelected: () => void;
  /** Colors as "#RRGGBB". */
  palette: string[];
  /** The address of the color type's picture. */
  picture: string;
  title: string;
  /** The text before the name, including the line break. */
  text1: string;
  name: string;
};

/** One of two color types to choose from. */
export function ColorTypeSelectCard({ isSelected, setIsSelected, palette, picture, title, text1, name }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <SelectableCard isSelected={isSelected} setSelected={setIsSelected} style={styles.card}>
      <HorizontalPalette palette={palette} />
      <Text style={styles.title}>{title}</Text>
      <ElevationBlock containerStyles={styles.frame}>
        <Image source={{ uri: picture }} style={styles.picture} />
      </ElevationBlock>
      <Text style={styles.text}>
        {text1}
        <Text style={styles.name}>{name}</Text>
      </Text>
    </SelectableCard>
  );
}

const cardStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    card: { height: 'auto', minHeight: 303 },
    title: { ...text.header4.normal, color: colors.gray2, marginVertical: 8 },
    frame: { width: 'auto', padding: 0, paddingTop: 0, borderRadius: borderRadius.extraSmall },
    picture: { width: 136, height: 136, borderRadius: borderRadius.extraSmall },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center', marginTop: 8 },
    name: { fontWeight: '500', textTransform: 'capitalize' },
  });
