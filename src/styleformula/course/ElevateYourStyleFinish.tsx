import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { usePatchProfileStyleCourseAndUpdate } from '../usePatchProfileStyleCourseAndUpdate';
import { CoursePage } from './CoursePage';

/** Shown when the user has confirmed their style type. */
export default function ElevateYourStyleFinish() {
  const { goBack } = useTypedNavigation();
  const markStep = usePatchProfileStyleCourseAndUpdate();
  function finish() {
    markStep('guide_sq_and_outfits');
    goBack();
  }
  return (
    <CoursePage
      isEnd
      title={strings.elevate_title}
      texts={[strings.elevate_text1, strings.elevate_text2, strings.elevate_text3]}
      button={strings.finish}
      onPress={finish}
    />
  );
}
