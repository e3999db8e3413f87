import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useFavoritesContext } from './useFavoritesContext';

/**
 * The header button that opens the favorites. A dot shows that there are new ones. `lightIcons` is for dark headers.
 */
export function Heart({ style, lightIcons }: { style?: StyleProp<ViewStyle>; lightIcons?: boolean }) {
  const { haveFavoriteClothes, haveFavoriteOutfits, isBadgeOn } = useFavoritesContext();
  const navigation = useTypedNavigation();
  const { colors } = useTheme();
  const styles = useStyles(heartStyles);
  function open() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onPressHeartIcon);
    navigation.navigate(ScreenNames.favorites, { fromWhichScreenCame: getCurrentRoute(navigation)?.name });
  }
  return (
    <JitterTouchableOpacity aria-label={strings.favorites} onPress={open} style={[styles.button, style]}>
      <Icon name="heart" color={lightIcons ? colors.white : colors.black1} />
      {isBadgeOn && (haveFavoriteClothes || haveFavoriteOutfits) && <View testID="newFavorites" style={styles.badge} />}
    </JitterTouchableOpacity>
  );
}

const heartStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    badge: {
      position: 'absolute',
      top: 10,
      right: 9,
      width: 10,
      height: 10,
      borderRadius: borderRadius.round,
      borderWidth: 1.5,
      borderColor: colors.white,
      backgroundColor: colors.carnation,
    },
  });
