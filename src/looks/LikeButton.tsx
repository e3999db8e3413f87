import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Frost } from '@/ui/Frost';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { type Liked, pressHeart, useIsLiked } from './hearts';
import { buttonSize, roundButton } from './parts/roundButton';

interface Props extends Liked {
  /** From `useFavoritesContext`. */
  isLiked: boolean;
  /** Lets the picture below show through. */
  isBlurred?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The heart on an outfit or a shop's item. Every press counts. If one can't be saved, the heart changes back and an
 * error shows.
 */
export function LikeButton({ itemId, isOutfit, isLiked, isBlurred, style }: Props) {
  const styles = useStyles(roundStyles);
  const { colors } = useTheme();
  const thing = { itemId, isOutfit };
  const isShown = useIsLiked(thing, isLiked);
  return (
    <Touchable
      aria-label={strings.addToFavorites}
      aria-selected={isShown}
      hitSlop={touchSlop(buttonSize)}
      onPress={() => pressHeart(thing, !isShown)}
      style={[styles.button, isBlurred && styles.blurred, style]}
    >
      {isBlurred && <Frost intensity={30} color="#FFFFFFB3" borderRadius={buttonSize / 2} />}
      <Icon name="heart" size={18} color={isShown ? colors.carnation : colors.black2} isFilled={isShown} />
    </Touchable>
  );
}

/** Hides an outfit from all lists. */
export function DislikeLookButton({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(roundStyles);
  return (
    <Touchable
      aria-label={strings.dislike}
      hitSlop={touchSlop(buttonSize)}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon name="dislike" size={18} />
    </Touchable>
  );
}

const roundStyles = (theme: Theme) =>
  StyleSheet.create({ button: roundButton(theme), blurred: { borderWidth: 0, backgroundColor: 'transparent' } });
