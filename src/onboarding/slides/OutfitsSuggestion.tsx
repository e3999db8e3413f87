import { ScrollView, StyleSheet, View } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { QuizQuestion } from '@/api/records';
import { fill, strings } from '@/i18n/strings';
import { cardShadow } from '@/looks/cards';
import { styleDrawings } from '@/looks/lookStyles';
import { Icon } from '@/ui/icons/Icon';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { texts } from '../parts/texts';
import { StoryHeading } from './StoryHeading';

type Outfit = NonNullable<QuizQuestion['outfits']>[number];

/** Outfits that fit the answers given so far. */
export function OutfitsSuggestion({ slide }: { slide: QuizQuestion }) {
  const outfits = slide.outfits ?? [];
  const styles = useStyles(slideStyles);
  const { title, color } = useOutfitStyleInfo(outfits[0]?.look_style_id);
  return (
    <View style={styles.slide}>
      <View style={styles.words}>
        <StoryHeading>{strings.onboarding_outfitsSuggestion_title}</StoryHeading>
        <View style={styles.sentence}>
          <Text style={styles.text}>{strings.onboarding_outfitsSuggestion_subTitle1}</Text>
          {title !== '' && <Text style={[styles.text, styles.pill, { backgroundColor: color }]}>{title}</Text>}
          <Text style={styles.text}>{strings.onboarding_outfitsSuggestion_subTitle2}</Text>
        </View>
      </View>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.outfits}
      >
        {outfits.map((outfit) => (
          <OnboardingOutfit key={outfit.url} outfit={outfit} />
        ))}
      </ScrollView>
    </View>
  );
}

/** An outfit and its occasion. */
function OnboardingOutfit({ outfit: { look_style_id, url } }: { outfit: Outfit }) {
  const styles = useStyles(slideStyles);
  const { title, color, icon } = useOutfitStyleInfo(look_style_id);
  const name = title ? fill(texts.outfitFor, title) : strings.outfit;
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <RetryableImage source={{ uri: url }} alt={name} contentFit="contain" style={StyleSheet.absoluteFill} />
        <View style={styles.veil} />
      </View>
      <View style={[styles.pill, { backgroundColor: color }]}>
        <Icon name={icon} size={16} />
        <Text style={styles.name}>{name}</Text>
      </View>
    </View>
  );
}

/** The name, color and icon of an outfit's occasion. */
function useOutfitStyleInfo(id: number | undefined) {
  const { lookStyles } = useHandbooksContext();
  const title = lookStyles.find(({ look_style_id }) => look_style_id === id)?.title_alt ?? '';
  return { title, ...(styleDrawings[id ?? 0] ?? { icon: 'cafe', color: undefined }) };
}

const side = getScreenSize().width * 0.7;

const slideStyles = (theme: Theme) => {
  const { colors, text, spacing, borderRadius } = theme;
  return StyleSheet.create({
    slide: { flex: 1, justifyContent: 'center' },
    words: { gap: spacing.small, paddingHorizontal: spacing.medium },
    sentence: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.extraSmall,
    },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 22), textAlign: 'center' },
    scroll: { flexGrow: 0 },
    outfits: { gap: spacing.small, padding: spacing.medium },
    card: {
      ...cardShadow(theme),
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.small,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: { width: side, height: side, overflow: 'hidden', borderRadius: borderRadius.medium },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.06, pointerEvents: 'none' },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.ultraSmall,
      paddingHorizontal: spacing.small,
      paddingVertical: spacing.ultraSmall,
      overflow: 'hidden',
      borderRadius: borderRadius.round,
    },
    name: { ...text.paragraph1.normal },
  });
};
