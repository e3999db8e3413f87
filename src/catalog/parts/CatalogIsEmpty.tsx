import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { LightButton } from '@/ui/buttons';
import { NoFavoriteItems, WardrobeAnimatedEmptyList } from '@/ui/emptyStates';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** The list shows the user's favorites. */
  favoriteMode?: boolean;
  /** The items couldn't be loaded. */
  failed?: boolean;
  /** Loads the items again after a failure. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shown instead of the items if a catalog list has none. */
export function CatalogIsEmpty({ favoriteMode, failed = false, onRetry, style }: Props) {
  const styles = useStyles(emptyStyles);
  const { height } = useWindowDimensions();
  if (favoriteMode) return <NoFavoriteItems />;
  return (
    <View style={[styles.block, { height: height / 2 }, style]}>
      <WardrobeAnimatedEmptyList style={styles.picture} />
      <Text role={failed ? 'alert' : undefined} style={styles.text}>
        {failed
          ? strings.catalogEmpty_emptyFailed
          : `${strings.catalogEmpty_emptySet}\n${strings.catalogEmpty_emptySet2}`}
      </Text>
      {failed && onRetry && (
        <LightButton text={strings.internetNotAvailable_button} onPress={onRetry} style={styles.retry} />
      )}
    </View>
  );
}

const emptyStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    block: { alignItems: 'center', justifyContent: 'center' },
    picture: { flexShrink: 1 },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 21), textAlign: 'center', marginTop: 18 },
    retry: { width: 'auto', marginTop: spacing.medium },
  });
