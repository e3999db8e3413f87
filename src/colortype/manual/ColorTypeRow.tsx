import { Animated, StyleSheet, View } from 'react-native';
import { CheckmarkButton } from '@/ui/controls/CheckmarkButton';
import { useFade } from '@/ui/motion/useFade';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColorPalleteNew } from '../ColorPalleteNew';
import type { Row } from './colorTypeRows';

type Props = Row & { photo: string; isChosen: boolean; onChoose: () => void };

/** A color type to choose. The chosen one is a little larger. */
export function ColorTypeRow({ title, palette, photo, isChosen, onChoose }: Props) {
  const styles = useStyles(rowStyles);
  const scale = useFade(isChosen, 300).interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] });
  return (
    <View>
      <JitterTouchableOpacity role="radio" aria-checked={isChosen} aria-label={title} onPress={onChoose}>
        <Text style={styles.title}>{title}</Text>
        <Animated.View style={{ transform: [{ scale }] }}>
          <ColorPalleteNew pallete={palette} photo={photo} />
        </Animated.View>
      </JitterTouchableOpacity>
      <CheckmarkButton active={isChosen} name={title} onPress={onChoose} />
    </View>
  );
}

const rowStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    title: {
      ...text.header4.bold,
      textAlign: 'center',
      textTransform: 'capitalize',
      marginBottom: spacing.small,
    },
  });
