import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from './SlideHeading';
import { SlideWrap } from './SlideWrap';

/** Leads over to the questions about style. In English in every language. */
export function CurateStyleGuideSlide() {
  const styles = useStyles(slideStyles);
  return (
    <SlideWrap style={styles.slide}>
      <SlideHeading>
        Got you! We will curate your Color Palette and Style Guide that enhances your natural beauty.
      </SlideHeading>
      <SlideHeading>Let&apos;s make you shine even brighter!</SlideHeading>
      <Text style={styles.next}>Next, let us know more about your general style</Text>
    </SlideWrap>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { gap: spacing.large, justifyContent: 'center' },
    next: { ...text.header4.normal, fontWeight: '400', textAlign: 'center', color: colors.darkGray },
  });
