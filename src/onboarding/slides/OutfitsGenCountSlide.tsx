import { View } from 'react-native';
import type { QuizAnswer } from '@/api/records';
import { fill, strings } from '@/i18n/strings';
import { WardrobeAnimatedEmptyList } from '@/ui/emptyStates';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { byAnswer } from './byAnswer';
import { SlideHeading } from './SlideHeading';
import { summaryStyles } from './summaryStyles';

/** How many outfits a closet makes, by the number of the answer about its size. */
const counts = ['56', '119', '187', '238', '303'];

/** Says what the user's clothes are good for. */
export function OutfitsGenCountSlide({ answer }: { answer?: QuizAnswer }) {
  const styles = useStyles(summaryStyles);
  return (
    <View style={styles.slide}>
      <WardrobeAnimatedEmptyList />
      <SlideHeading>{strings.outfitsGenCount_thank}</SlideHeading>
      <Text style={styles.words}>
        {strings.outfitsGenCount_text1}
        <Text style={styles.bold}> {fill(strings.outfitsGenCount_text2, byAnswer(counts, answer))}</Text>
      </Text>
    </View>
  );
}
