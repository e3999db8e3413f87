import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { CoursePage } from './CoursePage';

/** Shown after the first check of a garment: explains where to check others. */
export default function CheckIfClothesAreMatch() {
  const { goBack } = useTypedNavigation();
  return (
    <CoursePage
      isEnd
      picture="checkMatch"
      title={strings.checkIfMatch_title1}
      texts={[strings.checkIfMatch_text1, strings.checkIfMatch_text2]}
      button={strings.finish}
      onPress={goBack}
    />
  );
}
