import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Sweep } from '@/ui/motion/Sweep';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

const height = 150;
const roundMs = 2000;

/** Invites to check a garment. The picture shows a garment that is being scanned. */
export function AdviceBanner({ onPress }: { onPress: () => void }) {
  const styles = useStyles(bannerStyles);
  const { isVariantA, isVariantB } = useExperiments().mainScreenChangedBanners;
  const isFocused = useIsFocused();
  return (
    <View style={styles.banner}>
      <Text style={styles.text}>
        {isVariantA || isVariantB ? strings.adviceBanner_checkV2 : strings.checkItemMatchOrSimilar}
      </Text>
      <View style={styles.picture}>
        {corners.map((corner) => (
          <View key={corner} style={[styles.corner, styles[corner]]} />
        ))}
        <Image source={require('../../../assets/images/grayShirt.png')} contentFit="contain" style={styles.shirt} />
        {isFocused && (
          <Sweep vertical backAndForth from={0.2 * height} to={0.8 * height} duration={roundMs} style={styles.beam} />
        )}
      </View>
      <LargeButton
        text={strings.adviceBanner_button}
        textWeight="600"
        withArrow
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

/** The corners of the frame around the garment. */
const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

const bannerStyles = ({ colors, text, spacing }: Theme) => {
  const [top, bottom] = [
    { top: 0, borderTopWidth: 2 },
    { bottom: 0, borderBottomWidth: 2 },
  ];
  const [left, right] = [
    { left: 0, borderLeftWidth: 2 },
    { right: 0, borderRightWidth: 2 },
  ];
  return StyleSheet.create({
    banner: { alignItems: 'center', gap: spacing.medium },
    text: {
      ...text.header3.normal,
      ...textSize(18, 23),
      fontWeight: '500',
      textAlign: 'center',
    },
    picture: { width: 140, height, alignItems: 'center', justifyContent: 'center' },
    shirt: { width: 87, height: 117 },
    corner: { position: 'absolute', width: 22, height: 22, borderColor: colors.black2 },
    topLeft: { ...top, ...left, borderTopLeftRadius: 10 },
    topRight: { ...top, ...right, borderTopRightRadius: 10 },
    bottomLeft: { ...bottom, ...left, borderBottomLeftRadius: 10 },
    bottomRight: { ...bottom, ...right, borderBottomRightRadius: 10 },
    beam: { position: 'absolute', top: 0, width: 120, height: 4, borderRadius: 2, backgroundColor: colors.Red },
    button: { width: '100%' },
  });
};
