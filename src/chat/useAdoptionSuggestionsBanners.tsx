import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { AdoptionSuggestionBanner } from './banners/AdoptionSuggestionBanner';
import { MessageType } from './messages';
import { DialogueTypes, ignoreStartersForSession } from './starterCases';

const { aiSuggestionOutfits, aiSuggestionClothing } = DialogueTypes;

/** The dialogues whose banners have been pressed. */
const passed = storedState<string[]>('adoptionSuggestionsCasesPassed');

/**
 * Banners that invite the user to ask the stylist for something. `banner`: the next one that they haven't pressed yet;
 * after a press there is none until the screen is opened again. `outfitsBanner`: always available.
 */
export function useAdoptionSuggestionsBanners() {
  const { chatSuggestionBanners } = useExperiments();
  const used = useShared(passed);
  const [hasPressed, setPressed] = useState(false);

  function open(dialogue: DialogueTypes) {
    ignoreStartersForSession(); // the banner starts a dialogue of its own
    if (!used?.includes(dialogue)) {
      setPressed(true);
      void passed.change((now) => [...new Set([...(now ?? []), dialogue])]);
    }
    navigateByName(ScreenNames.webWidgetMain, {
      sendMessageParams: { message_type: MessageType.dialogue, dialogue_sequence: dialogue, dialogue_start: true },
    });
  }
  const outfitsBanner = (
    <AdoptionSuggestionBanner
      text={strings.adoptionSuggestion_outfitsBannerTitle2}
      buttonText={strings.getOutfit}
      graphics="animatedLook"
      onPress={() => open(aiSuggestionOutfits)}
    />
  );
  const clothingBanner = (
    <AdoptionSuggestionBanner
      text={strings.adoptionSuggestion_clothingBannerTitle}
      buttonText={strings.tryNow}
      graphics="bottoms"
      onPress={() => open(aiSuggestionClothing)}
    />
  );

  const isOff = !chatSuggestionBanners.value || hasPressed || used === undefined;
  const isNew = (dialogue: string) => !used?.includes(dialogue);
  const next = isNew(aiSuggestionOutfits) ? outfitsBanner : isNew(aiSuggestionClothing) ? clothingBanner : null;
  return { banner: isOff ? null : next, outfitsBanner };
}
