import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Heart } from '@/looks/Heart';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { BackButton } from '@/ui/BackButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useStyles } from '@/ui/useStyles';

interface Props {
  withArrowBack?: boolean;
  /** By default, goes back one screen. */
  onBackButtonPress?: () => void;
  /** By default "My shop". */
  title?: string;
  /** Aligns the title to the left edge. Long titles always are. */
  titleOnTheLeft?: boolean;
}

/** The header of the catalog's first screens, with the search and the favorites. */
export function TopBar({ withArrowBack, onBackButtonPress, title = strings.catalog_myShop, titleOnTheLeft }: Props) {
  const styles = useStyles(barStyles);
  const { navigate } = useTypedNavigation();
  const isCentered = title.length <= 13 && (withArrowBack || !titleOnTheLeft);
  return (
    <View style={styles.bar}>
      {withArrowBack ? (
        <BackButton onPress={onBackButtonPress} style={styles.back} />
      ) : (
        isCentered && <View style={styles.room} />
      )}
      <Text role="heading" numberOfLines={1} style={[styles.title, isCentered && styles.centered]}>
        {title}
      </Text>
      <JitterTouchableOpacity
        aria-label={strings.search}
        hitSlop={touchSlop(38)}
        onPress={() => navigate(ScreenNames.searchScreen)}
        style={styles.circle}
      >
        <Icon name="search" size={20} />
      </JitterTouchableOpacity>
      <Heart style={styles.circle} />
    </View>
  );
}

const barStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      minHeight: 54,
      paddingHorizontal: spacing.medium,
    },
    back: { width: 44, height: 44, marginLeft: -10 },
    /** As wide as the buttons on the right, minus the gap: this centers the title. */
    room: { width: 84 },
    title: { ...text.header2.normal, flex: 1, fontWeight: '600' },
    centered: { textAlign: 'center' },
    circle: {
      width: 38,
      height: 38,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 19,
      backgroundColor: colors.grayish,
    },
  });
