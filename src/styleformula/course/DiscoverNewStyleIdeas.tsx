import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import type { AddedItems } from '@/wardrobe/addItem';
import { extractStatData, useWardrobeStat } from '@/wardrobe/stat';
import { usePatchProfileStyleCourseAndUpdate } from '../usePatchProfileStyleCourseAndUpdate';
import { CoursePage } from './CoursePage';

/** The course's third step: enough garments for outfits. Users who have them are sent to their closet. */
export default function DiscoverNewStyleIdeas() {
  const { navigate, replace, goBack } = useTypedNavigation();
  const { isEnoughItems } = useWardrobeStat();
  const markStep = usePatchProfileStyleCourseAndUpdate();
  const openCloset = () => navigate(ScreenNames.Root, { screen: TabsEnum.wardobeTab });

  function onItemAdded({ statResponse, onOpenCongrats }: AddedItems) {
    if (!extractStatData(statResponse).isEnoughItems) return onOpenCongrats();
    markStep('guide_wardrobe');
    openCloset();
  }
  const addItems = () => replace(ScreenNames.wardrobeAddItemV2, { sourcePath: 'Course', onItemAdded });

  return (
    <CoursePage
      ownPicture={require('../../../assets/images/manyShirtsGradient.png')}
      title={strings.discoverNewStyleIdeas_title1}
      texts={[strings.discoverNewStyleIdeas_text1, strings.discoverNewStyleIdeas_text2]}
      button={strings.discoverNewStyleIdeas_button1}
      onPress={isEnoughItems ? openCloset : addItems}
      later={isEnoughItems ? undefined : { text: strings.discoverNewStyleIdeas_button2, onPress: goBack }}
    />
  );
}
