import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { ContentLoader } from './ContentLoader';
import { appLoader } from './loaders/appLoader';
import { DrawnLoader } from './loaders/DrawnLoader';
import { moderateScale } from './scale';
import { Text } from './Text';
import type { Theme } from './theme';
import { useStyles } from './useStyles';

interface OutfitsScreenLoaderProps {
  /** If given, the heading is left out. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  hideSkeletons?: boolean;
}

/** Stands in for outfits while they are being made. */
export function OutfitsScreenLoader({ style, containerStyle, hideSkeletons }: OutfitsScreenLoaderProps) {
  const styles = useStyles(outfitsStyles);
  return (
    <View style={[styles.page, style]}>
      {!style && <Text style={styles.heading}>{strings.outfitsScreenLoader_header}</Text>}
      <View style={[styles.card, containerStyle]}>
        <View style={styles.picture}>
          <OutfitsLoaderCircle />
          <Text style={styles.title}>{strings.outfitsScreenLoader_title}</Text>
          <Text style={styles.line}>{strings.outfitsScreenLoader_text}</Text>
          <Text style={styles.line}>{strings.outfitsScreenLoader_text1}</Text>
        </View>
        {!hideSkeletons && <PlaceholderRows />}
      </View>
      {!hideSkeletons && (
        <View style={styles.card}>
          <View style={styles.picture} />
          <PlaceholderRows />
        </View>
      )}
    </View>
  );
}

/** The outfits' skeleton over the full width, without its heading. */
export function ProgressAnimation({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(outfitsStyles);
  return (
    <View style={[styles.fullWidth, style]}>
      <OutfitsScreenLoader style={styles.withoutMargins} />
    </View>
  );
}

/** The app's loader, moving. */
export function OutfitsLoaderCircle({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(outfitsStyles);
  return (
    <View style={[styles.loader, style]}>
      <DrawnLoader loader={appLoader} />
    </View>
  );
}

function PlaceholderRows() {
  const styles = useStyles(outfitsStyles);
  const unit = useWindowDimensions().width / 9.5;
  return (
    <>
      <View style={styles.marks}>
        <OutfitsPlaceholder width={40} />
        <OutfitsPlaceholder style={styles.apart} />
        <OutfitsPlaceholder />
        <OutfitsPlaceholder style={styles.apart} />
      </View>
      <OutfitsPlaceholder width={5.5 * unit} height={14} radius={4} />
      <OutfitsPlaceholder width={7 * unit} height={14} radius={4} style={styles.middleBar} />
      <OutfitsPlaceholder width={5.5 * unit} height={14} radius={4} />
    </>
  );
}

interface OutfitsPlaceholderProps {
  width?: number;
  height?: number;
  radius?: number;
  style?: ViewStyle;
}

export function OutfitsPlaceholder({ width, height, radius, style }: OutfitsPlaceholderProps) {
  const styles = useStyles(outfitsStyles);
  const size = { width: width || 27, height: height || 27, borderRadius: radius || 13.5 };
  return <View style={[styles.placeholder, size, style]} />;
}

/** Stands in for a row of catalog items. */
export function PreloadCatalog({ width, skeletonStyle }: { width: number; skeletonStyle?: StyleProp<ViewStyle> }) {
  return (
    <View accessible role="progressbar" aria-label={strings.loading} style={catalogStyles.row}>
      <ClothingCardSkeleton height={200} width={width} additionalStyle={[catalogStyles.first, skeletonStyle]} />
      <ClothingCardSkeleton height={200} width={width} />
      <ClothingCardSkeleton height={200} width={width} />
    </View>
  );
}

interface ClothingCardSkeletonProps {
  height: number;
  width: number;
  additionalStyle?: StyleProp<ViewStyle>;
}

/** Stands in for a catalog card: picture, title and price. */
export function ClothingCardSkeleton({ height, width, additionalStyle }: ClothingCardSkeletonProps) {
  const { shape, picture, title, price } = catalogStyles;
  const look = { type: 'products', primaryColor: '#F4F4F4', y2: '100%' } as const;
  return (
    <View>
      <ContentLoader {...look} width={width} height={height} style={[shape, picture, additionalStyle]} />
      <ContentLoader {...look} width={0.55 * width} height={45} style={[shape, title, additionalStyle]} />
      <ContentLoader {...look} width={0.35 * width} height={25} style={[shape, price, additionalStyle]} />
    </View>
  );
}

const catalogStyles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', top: -8 },
  first: { marginLeft: 10 },
  shape: { borderRadius: 8, overflow: 'hidden' },
  picture: { marginRight: 6 },
  title: { marginTop: 8 },
  price: { marginTop: 20 },
});

const outfitsStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { height: '100%', paddingHorizontal: spacing.mediumPlus },
    heading: { ...text.header3.bold, marginVertical: moderateScale(24) },
    card: {
      padding: 16,
      marginTop: 5,
      marginBottom: 10,
      borderRadius: 12,
      backgroundColor: colors.background,
      shadowColor: colors.black,
      shadowOpacity: 0.1,
      shadowRadius: 4,
      shadowOffset: { width: 2, height: 2 },
      elevation: 4,
    },
    picture: {
      width: '100%',
      height: 314,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: colors.athensGray,
    },
    title: { ...text.header3.normal, textAlign: 'center', marginTop: 16, marginBottom: 4 },
    line: { ...text.paragraph1.normal, textAlign: 'center' },
    loader: { width: '100%', height: 44, alignItems: 'center', backgroundColor: colors.athensGray },
    marks: { flexDirection: 'row', marginTop: 16, marginBottom: 18 },
    apart: { marginHorizontal: 8 },
    middleBar: { marginVertical: 4 },
    placeholder: { backgroundColor: colors.galleryGray },
    fullWidth: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    withoutMargins: { paddingHorizontal: 0, width: '100%', marginTop: 12 },
  });
