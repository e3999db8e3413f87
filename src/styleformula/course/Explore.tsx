import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { usePSCompleted } from '@/navigation/guards';
import { useTypedNavigation } from '@/navigation/navigate';
import { takeStylistPhoto } from '@/stylist/takeStylistPhoto';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { CoursePage } from './CoursePage';

/** Begins the course: the user has a garment checked. */
export default function Explore() {
  const { goBack } = useTypedNavigation();
  const { ifPSCompleted } = usePSCompleted();
  const { MLCategoryGroups } = useHandbooksContext();
  const { setFlow } = useAIStylistV2Context();

  function check() {
    setFlow('course');
    takeStylistPhoto({ ifPSCompleted, MLCategoryGroups, styleCourse: true });
  }
  return (
    <CoursePage
      picture="explore"
      title={strings.explore_title1}
      texts={[strings.explore_text1, strings.explore_text2]}
      button={strings.explore_button}
      onPress={check}
      later={{ text: strings.explore_button2, onPress: goBack }}
    />
  );
}
