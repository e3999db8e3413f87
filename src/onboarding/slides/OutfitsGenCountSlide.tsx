import type { QuizAnswer } from '@/api/records';
import { fill, strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { byAnswer } from './byAnswer';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { StoryPicture } from './StoryPicture';
import { summaryStyles } from './summaryStyles';

/** The number of outfits that a closet makes, by the option's number in the question about its size. */
const counts = ['56', '119', '187', '238', '303'];

/** Tells how many outfits the user's clothes make. */
export function OutfitsGenCountSlide({ answer }: { answer?: QuizAnswer }) {
  const styles = useStyles(summaryStyles);
  return (
    <SlideWrap style={styles.slide}>
      <StoryPicture picture={require('../../../assets/images/wardrobeAnimatedEmptyList/wardrobeEmptyListStep4.png')} />
      <StoryHeading>{strings.outfitsGenCount_thank}</StoryHeading>
      <Text style={styles.words}>
        {strings.outfitsGenCount_text1}
        <Text style={styles.bold}> {fill(strings.outfitsGenCount_text2, byAnswer(counts, answer))}</Text>
      </Text>
    </SlideWrap>
  );
}
