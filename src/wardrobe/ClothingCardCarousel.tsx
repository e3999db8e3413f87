import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PictureSlice } from '@/api/account';
import { ImageSource, useLoadImageTimeCalc } from '@/telemetry/imageStatistics';
import { Image } from '@/ui/Image';
import { Loader } from '@/ui/Loader';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  slices: readonly PictureSlice[];
  /** The first picture in the size that the user has just seen. It shows until the large one has loaded. */
  preview?: string;
};

/** The pictures of a garment, as wide as the window, side by side, with a dot for each. */
export function ClothingCardCarousel({ slices, preview }: Props) {
  const styles = useStyles(carouselStyles);
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const tallest = Math.max(...slices.map((slice) => slice.height / slice.width || 1));
  const height = Math.min(1.1, tallest) * width;
  return (
    <View>
      <ScrollView
        key={slices[0]?.url} // when the pictures change, begin with the first one again
        horizontal
        scrollsToTop={false}
        pagingEnabled
        bounces={false}
        scrollEnabled={slices.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {slices.map(({ url }, i) => (
          <LoadableImage key={url} uri={url} preview={i === 0 ? preview : undefined} width={width} height={height} />
        ))}
      </ScrollView>
      {slices.length > 1 && (
        <View style={styles.dots}>
          {slices.map(({ url }, i) => (
            <View key={url} style={[styles.dot, i === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

function LoadableImage({
  uri,
  preview,
  width,
  height,
}: {
  uri: string;
  preview?: string;
  width: number;
  height: number;
}) {
  const [isShown, setIsShown] = useState(false);
  const { onLoadStart, onLoadEnd } = useLoadImageTimeCalc(ImageSource.catalog);
  return (
    <View style={{ width, height }}>
      {!isShown && <Loader style={StyleSheet.absoluteFill} />}
      {preview && <Image source={preview} alt="" contentFit="contain" style={StyleSheet.absoluteFill} />}
      <RetryableImage
        source={{ uri }}
        contentFit="contain"
        transition={300}
        onLoadStart={onLoadStart}
        onLoad={() => setIsShown(true)}
        onLoadEnd={onLoadEnd}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const carouselStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    dots: {
      position: 'absolute',
      bottom: spacing.small,
      alignSelf: 'center',
      flexDirection: 'row',
      columnGap: spacing.semiSmall,
    },
    dot: { width: 6, height: 6, borderRadius: 3, opacity: 0.7, backgroundColor: colors.black2 },
    current: { opacity: 1, borderWidth: 1, borderColor: colors.gray5, backgroundColor: colors.white },
  });
