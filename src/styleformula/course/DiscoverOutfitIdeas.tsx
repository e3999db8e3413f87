import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CoursePage } from './CoursePage';
import { photographForOutfits } from './photographForOutfits';

/** The course's second step: outfits with a garment that the user loves. */
export default function DiscoverOutfitIdeas() {
  const { replace, goBack } = useTypedNavigation();
  return (
    <CoursePage
      picture="howToStyle"
      title={strings.discoverOutfitIdeas_title1}
      texts={[strings.discoverOutfitIdeas_text1]}
      button={strings.discoverOutfitIdeas_button}
      onPress={() => replace(ScreenNames.photoForWidget, { onContinue: photographForOutfits })}
      later={{ text: strings.discoverOutfitIdeas_button2, onPress: goBack }}
    />
  );
}
