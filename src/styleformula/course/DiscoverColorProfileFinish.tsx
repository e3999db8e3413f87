import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { usePatchProfileStyleCourseAndUpdate } from '../usePatchProfileStyleCourseAndUpdate';
import { CoursePage } from './CoursePage';

const texts = [
  'Knowing your color palette is essential for choosing clothes that enhance your natural beauty and go together.',
  'Shades in harmony with your appearance make you look healthier, with a natural glow, and feel it, too.',
];

/** Shown when the user has confirmed their colors. */
export default function DiscoverColorProfileFinish() {
  const { goBack } = useTypedNavigation();
  const markStep = usePatchProfileStyleCourseAndUpdate();
  function finish() {
    markStep('guide_discover_ct');
    goBack();
  }
  return (
    <CoursePage
      isEnd
      title="Now you know your knockout colors"
      texts={texts}
      button={strings.finish}
      onPress={finish}
    />
  );
}
