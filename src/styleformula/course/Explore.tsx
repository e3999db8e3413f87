import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { AIStylistV2Sections } from '@/stylist/flows';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { useInStoreShoppingPress } from '@/stylist/useInStoreShoppingPress';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { CoursePage } from './CoursePage';

/** The course's first step: checks whether a garment suits the user. */
export default function Explore() {
  const { goBack } = useTypedNavigation();
  const { setFlow, setSection, sendFlowEvent } = useAIStylistV2Context();
  const checkGarment = useInStoreShoppingPress({ styleCourse: true });

  function check() {
    setFlow('course');
    setSection(AIStylistV2Sections.matchCheck);
    sendFlowEvent(AnalyticsEventsEnum.AIStylistMatchCheckView);
    checkGarment();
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
