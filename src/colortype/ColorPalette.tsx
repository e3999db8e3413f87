import { StyleSheet, View } from 'react-native';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { inkOn } from '@/ui/inkOn';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useShopByColor } from './parts/useShopByColor';

interface Props {
  /** Colors as "#RRGGBB", of which the first eight are shown. */
  palette: string[];
  /** The size of the whole palette. The last tile tells how many more colors there are. */
  amountOfColors?: number;
  /** The palette that the last tile opens. */
  fullPalette?: string[];
  fullPaletteTitle?: string;
  /** Shows a pointer on the second tile, as a hint that colors can be pressed. */
  openColorCatalog?: boolean;
}

const shown = 8;

/**
 * The first colors of a palette, in two rows. In the experiment with shopping by color, each tile opens the shops'
 * items of its color, and the last one the whole palette. Otherwise the tiles do nothing, and the card around them can
 * be pressed.
 */
export function ColorPalette({ palette, amountOfColors = 0, fullPalette = [], ...props }: Props) {
  const { catalogShops } = useExperiments();
  const navigation = useTypedNavigation();
  const shopByColor = useShopByColor();
  const styles = useStyles(stripStyles);
  const colors = palette.slice(0, shown);
  const isLast = (i: number) => i === colors.length - 1;
  const canPress = Boolean(catalogShops.value);

  function press(i: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogClickShopByColor);
    if (isLast(i)) {
      navigation.navigate(ScreenNames.colortypePalette, { palette: fullPalette, title: props.fullPaletteTitle });
    } else shopByColor(colors[i]);
  }

  return (
    <View style={styles.strip}>
      {colors.map((color, i) => (
        <JitterTouchableOpacity
          key={i}
          // links, because the card around them is a button, which can't contain others
          role={canPress ? 'link' : 'img'}
          aria-label={color}
          onPress={canPress ? () => press(i) : undefined}
          style={[styles.tile, { backgroundColor: color }]}
        >
          {i === 1 && props.openColorCatalog && (
            <Icon name="pointer" size={28} color={inkOn(color)} style={styles.pointer} />
          )}
          {isLast(i) && amountOfColors > shown && (
            <Text style={[styles.more, { color: inkOn(color) }]}>+{amountOfColors - shown}</Text>
          )}
        </JitterTouchableOpacity>
      ))}
    </View>
  );
}

/** Four tiles and the gaps between them fill a card that is 16 away from the window's edges and has a padding of 16. */
const side = (getScreenSize().width - 96) / 4;
const gap = 10.6;

const stripStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    strip: { flexDirection: 'row', flexWrap: 'wrap', gap },
    tile: {
      width: side,
      height: side,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.small,
      borderWidth: StyleSheet.hairlineWidth, // for white tiles
      borderColor: colors.gray32,
    },
    pointer: { position: 'absolute', left: '28%', top: 10 },
    more: text.paragraph1.bold,
  });
