import { StyleSheet } from 'react-native';
import { deviceInfo } from '@/device/deviceInfo';
import { PressableArea } from '../PressableArea';
import { RetryableImage } from '../RetryableImage';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { RoundSquareCheckbox } from './RoundSquareCheckbox';

interface Props {
  /** Its address. */
  image: string;
  isSelected?: boolean;
  onSelect: () => void;
  /** What the picture shows, for screen readers. */
  'aria-label'?: string;
}

/** A picture to choose, as a tile. */
export function SelectableImage({ image, isSelected = false, onSelect, ...label }: Props) {
  const styles = useStyles(tileStyles);
  return (
    <PressableArea {...label} role="radio" aria-checked={isSelected} onPress={onSelect} style={styles.tile}>
      <RetryableImage source={{ uri: image }} contentFit="contain" style={styles.picture} />
      <RoundSquareCheckbox type="round-checkmark" value={isSelected} style={styles.mark} />
    </PressableArea>
  );
}

const height = deviceInfo.model === 'iPhone SE' ? 214 / 1.25 : 214;

const tileStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    tile: { width: 165, height, overflow: 'hidden', borderRadius: borderRadius.small, backgroundColor: colors.gray13 },
    picture: { flex: 1 },
    mark: { position: 'absolute', right: 10, bottom: 10 },
  });
