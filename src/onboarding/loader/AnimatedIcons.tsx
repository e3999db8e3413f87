import { Animated, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { getScreenSize, moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  opacity: Animated.Value;
  /** From 0 (below) to 1 (in place). */
  way: Animated.Value;
}

const { height } = getScreenSize();
/** How far each icon stands below or above the middle line. */
const shifts = [10, -22, 16, -12, 20, -18, 8];

/** Round icons, loosely in a row, that rise from below. */
export function AnimatedIcons({ opacity, way }: Props) {
  const styles = useStyles(iconStyles);
  const { colors } = useTheme();
  const icons: [IconName, string][] = [
    ['palette', colors.laimonFresh],
    ['dress', colors.pink2],
    ['heels', colors.dove3],
    ['handbag', colors.cosmos],
    ['coat', colors.tequila],
    ['necklace', colors.lightPurple2],
    ['lipstick', colors.caper],
  ];
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [height / 2.2, 0] });
  return (
    <Animated.View style={[styles.row, { opacity, transform: [{ translateY }] }]} aria-hidden>
      {icons.map(([name, backgroundColor], i) => (
        <View key={name} style={[styles.icon, { backgroundColor, transform: [{ translateY: shifts[i] }] }]}>
          <Icon name={name} size={28} />
        </View>
      ))}
    </Animated.View>
  );
}

const size = moderateScale(62);

const iconStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: '4%',
      flexDirection: 'row',
      justifyContent: 'center',
      paddingLeft: 12,
    },
    icon: {
      width: size,
      height: size,
      marginLeft: -12,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 3,
      borderColor: colors.white,
      borderRadius: size / 2,
    },
  });
