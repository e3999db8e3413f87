import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { CoursePage } from './CoursePage';

/** Shown after the first outfits with a garment: explains where to get more. */
export default function StyleYourItems() {
  const { goBack } = useTypedNavigation();
  return (
    <CoursePage
      isEnd
      picture="styleYourItems"
      title={strings.styleYourItems_title1}
      texts={[strings.styleYourItems_text1]}
      button={strings.finish}
      onPress={goBack}
    />
  );
}
