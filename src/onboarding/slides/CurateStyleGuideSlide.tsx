import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { StoryPicture } from './StoryPicture';
import { summaryStyles } from './summaryStyles';

/** Leads over to the questions about style. English in every language. */
export function CurateStyleGuideSlide() {
  const styles = useStyles(summaryStyles);
  return (
    <SlideWrap style={styles.slide}>
      <StoryPicture picture={require('../../../assets/images/onboarding/formula.png')} />
      <StoryHeading>
        Got you! We will curate your Color Palette and Style Guide that enhances your natural beauty.
      </StoryHeading>
      <StoryHeading style={styles.accent}>Let&apos;s make you shine even brighter!</StoryHeading>
      <Text style={styles.words}>Next, let us know more about your general style</Text>
    </SlideWrap>
  );
}
