import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { fitPhoto, photoSize } from '@/device/photo';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { draggable, useDrag } from '@/ui/motion/useDrag';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  uri: string;
  isBusy: boolean;
  /** Called with the address of the square photo, at most 800 pixels wide. */
  onDone: (uri: string) => void;
}

const largestSide = 800;

/** A photo behind a square window. The user drags the photo until the window shows the right part. */
export function SquareCrop({ uri, isBusy, onDone }: Props) {
  const size = usePhotoSize(uri);
  const side = useWindowDimensions().width - 100;
  const short = Math.min(size.width, size.height);
  const scale = side / short;
  const width = size.width * scale;
  const height = size.height * scale;
  const isWide = width > height;
  const reach = Math.abs(width - height) / 2;
  const [shift] = useState(() => new Animated.Value(0)); // from the centered position
  const dragHandlers = useDrag({
    value: shift,
    axis: isWide ? 'x' : 'y',
    range: [-reach, reach],
    slop: 2,
    onRelease() {},
  });
  const styles = useStyles(cropStyles);

  async function cut(shifted: number) {
    const start = (reach - shifted) / scale;
    const crop = { x: isWide ? start : 0, y: isWide ? 0 : start, width: short, height: short };
    try {
      onDone((await fitPhoto(uri, { max: largestSide, quality: 1, crop })).uri);
    } catch {
      showError(strings.somethingWentWrong);
    }
  }

  return (
    <View style={styles.page}>
      <View style={[styles.window, { width: side, height: side }]} {...dragHandlers}>
        {short > 0 && (
          <Animated.View style={{ width, height, transform: [isWide ? { translateX: shift } : { translateY: shift }] }}>
            <Image source={{ uri }} alt="" style={styles.photo} />
          </Animated.View>
        )}
      </View>
      <LargeButton
        text={strings.done}
        secondary
        disabled={short === 0 || isBusy}
        onPress={() => shift.stopAnimation((shifted) => void cut(shifted))}
        style={styles.button}
      />
    </View>
  );
}

/** 0 x 0 until the photo is loaded. */
function usePhotoSize(uri: string) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    photoSize(uri).then(setSize, () => showError(strings.somethingWentWrong));
  }, [uri]);
  return size;
}

const cropStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    window: {
      ...draggable,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: borderRadius.round * 10,
      backgroundColor: colors.gray3,
    },
    photo: { flex: 1 },
    button: { position: 'absolute', bottom: spacing.medium, left: spacing.medium, right: spacing.medium },
  });
