import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { strings } from '@/i18n/strings';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { settings } from '@/settings';
import { useExperiments } from '@/state/experiments';
import { useHint } from '@/state/hint';

/** Shows the video about the closet when the user first opens it. Returns true if the video is about to open. */
export function useVideoInstruction() {
  const isFocused = useIsFocused();
  const { wardrobeVideoInstruction } = useExperiments();
  const { isDue, close } = useHint('videoInstructionPassed');
  const isWanted = isFocused && isDue && wardrobeVideoInstruction.value;

  const show = useEffectEvent(() => {
    close();
    const slide = {
      videoUrl: `${settings.staticMediaUrl}/hardcoded/frontend/wardrobe_video/wardrobe_instruction.MP4`,
      title: strings.instructionTitle,
      description: strings.instructionDescription,
      text: strings.instructionText,
      key: 'instruction',
    };
    navigateByName(ScreenNames.videoInstruction, {
      start: true,
      onFinishPress: () => navigationRef.goBack(),
      data: [slide],
    });
  });
  useEffect(() => {
    if (isWanted) show();
  }, [isWanted]);
  return isWanted;
}
