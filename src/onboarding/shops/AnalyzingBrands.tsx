import { Easing, StyleSheet, View } from 'react-native';
import { useTimer } from '@/general/timers';
import { fill } from '@/i18n/strings';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { Shop } from '../mixWidgetStoresAndPartners';
import { FillingRing } from '../parts/FillingRing';
import { texts } from '../parts/texts';
import { StoryHeading } from '../slides/StoryHeading';

interface Props {
  selectedShops: readonly Shop[];
  isCurrentSlide: boolean;
  onGoToNextSlide: () => void;
}

const waitMs = 2000;
const easing = Easing.inOut(Easing.ease);

/** Praises the user's choice of shops, then goes on by itself. */
export function AnalyzingBrands({ selectedShops, isCurrentSlide, onGoToNextSlide }: Props) {
  const styles = useStyles(slideStyles);
  useTimer(onGoToNextSlide, isCurrentSlide ? waitMs : null);
  const more = selectedShops.length - 3;
  return (
    <View style={styles.slide}>
      <View style={styles.praise}>
        <View style={styles.shops}>
          {selectedShops.slice(0, 3).map(({ type, id, title, icon_url }) => (
            <RetryableImage key={type + id} source={{ uri: icon_url }} alt={title} style={styles.shop} />
          ))}
          {more > 0 && (
            <View style={[styles.shop, styles.more]}>
              <Text style={styles.count}>{fill(texts.more, more)}</Text>
            </View>
          )}
        </View>
        <StoryHeading>{texts.greatPicks}</StoryHeading>
      </View>
      <View style={styles.wait}>
        {isCurrentSlide && <FillingRing size={44} ms={waitMs} easing={easing} />}
        <View>
          <Text style={styles.text}>{texts.aMoment}</Text>
          <Text style={styles.text}>{texts.gettingReady}</Text>
        </View>
      </View>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1 },
    praise: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.semiLarge },
    shops: { flexDirection: 'row', paddingLeft: spacing.large },
    shop: {
      ...elevation[2],
      width: 96,
      height: 96,
      marginLeft: -spacing.large,
      overflow: 'hidden',
      borderWidth: 3,
      borderColor: colors.white,
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.wardrobeGallery },
    count: text.paragraph1.bold,
    wait: { alignItems: 'center', gap: spacing.medium, paddingBottom: spacing.extraLarge },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24), textAlign: 'center', color: colors.gray3 },
  });
