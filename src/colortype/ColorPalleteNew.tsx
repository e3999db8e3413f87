import { type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColoredWheel, wheelSize } from './wheel/ColoredWheel';
import { OpeningWheel } from './wheel/OpeningWheel';
import { Portrait } from './wheel/Portrait';
import { type WheelPalette, wheelColors } from './wheel/wheelColors';

type Props = {
  /** Eight colors as "#RRGGBB", or the colors of a face, group by group. */
  pallete: WheelPalette;
  /** The address of the photo in the middle. With an empty text, the frame stays empty. */
  photo: string;
  /** One of the app's own pictures instead of the photo. */
  localPhoto?: ImageSourcePropType;
  /** Lets the colors turn to their places when the wheel first shows. */
  opens?: boolean;
  style?: ViewProps['style'];
};

/** A color type's palette around the user's face, which shows at a glance whether the colors suit the user. */
export function ColorPalleteNew({ pallete, photo, localPhoto, opens, style }: Props) {
  const styles = useStyles(wheelStyles);
  const Wheel = opens ? OpeningWheel : ColoredWheel;
  return (
    <View style={[styles.plate, style]}>
      <Wheel colors={wheelColors(pallete)} />
      <Portrait photo={photo} localPhoto={localPhoto} />
    </View>
  );
}

const wheelStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    plate: {
      width: wheelSize,
      height: wheelSize,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: wheelSize / 2,
      backgroundColor: colors.white,
      boxShadow: '0 4px 24px rgba(24, 27, 38, 0.14)', // separates white wedges from a white page
    },
  });
