import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';

/** One topic of the style advice for the user's style type: a text, a picture and fitting labels. */
export default function ArchetypeRecommendationScreen({
  route,
}: ScreenProps<StyletypeParams['archetypeRecommendation']>) {
  const { title, description, image } = route.params.atd;
  const [advice, labels] = description;
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={title} />
      <PageScroll contentContainerStyle={styles.content}>
        <Text style={styles.advice}>{advice}</Text>
        <RetryableImage source={{ uri: image }} contentFit="contain" style={styles.picture} />
        {labels && <Text style={styles.labels}>{labels}</Text>}
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.mediumPlus, padding: spacing.mediumPlus, paddingTop: spacing.medium },
    advice: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24) },
    picture: { width: '100%', aspectRatio: 4 / 3, borderRadius: borderRadius.medium },
    labels: { ...text.paragraph1.normal, color: colors.darkGray },
  });
