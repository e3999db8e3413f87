import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { StoryPicture } from './StoryPicture';
import { summaryStyles } from './summaryStyles';

/** Offers advice before the user buys something. English in every language. */
export function StyleEnhanceSlide() {
  const styles = useStyles(summaryStyles);
  return (
    <SlideWrap style={styles.slide}>
      <StoryPicture scene={require('../../../assets/images/onboarding/judge.jpg')} />
      <Text style={styles.words}>
        I can help you decide if the potential purchase
        <Text style={styles.bold}> suits you </Text>
        and suggest <Text style={styles.bold}>how to pair </Text>
        it with your wardrobe
      </Text>
      <StoryHeading>Let&apos;s enhance your style together!</StoryHeading>
    </SlideWrap>
  );
}
