import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { usePatchProfileStyleCourseAndUpdate } from '../usePatchProfileStyleCourseAndUpdate';
import { CoursePage } from './CoursePage';

/** The course's step about shopping: opens the catalog. */
export default function ExperienceUniqueOnlineShopping() {
  const { navigate, goBack } = useTypedNavigation();
  const markStep = usePatchProfileStyleCourseAndUpdate();
  function shop() {
    navigate(ScreenNames.Root, { screen: TabsEnum.catalogTab });
    markStep('guide_shopping');
  }
  return (
    <CoursePage
      picture="shopping"
      title={strings.uniqueOnlineShopping_title1}
      texts={[strings.uniqueOnlineShopping_text1]}
      button={strings.uniqueOnlineShopping_button}
      onPress={shop}
      later={{ text: strings.uniqueOnlineShopping_button2, onPress: goBack }}
    />
  );
}
