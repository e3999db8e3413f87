import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { CoursePage } from './CoursePage';

/** The end of the course's step about the closet. */
export default function PairWardrobeFinish() {
  const { popToTop } = useTypedNavigation();
  return (
    <CoursePage
      isEnd
      ownPicture={require('../../../assets/images/coloredTShirtsGradient.png')}
      title={strings.pairWardrobe_title1}
      texts={[strings.pairWardrobe_text1]}
      button={strings.finish}
      onPress={popToTop}
    />
  );
}
