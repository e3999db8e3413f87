import { useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { rememberPlace, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { retakeFields } from '../parts/retakeFields';
import { useCloseScreens } from '../parts/useCloseScreens';
import { QuizLoader } from '../quiz/QuizLoader';
import { QuizSectionRender } from '../quiz/QuizSectionRender';
import { useQuiz } from '../quiz/useQuiz';
import type { AfterPhotoAnalysis, HearOfChange } from '../screens';
import { Introduction } from './Introduction';
import { Steps } from './Steps';

type Props = { afterPhotoAnalysis: AfterPhotoAnalysis; handleATChanged?: HearOfChange };

/** The quiz, whose result includes the selfie's. The style type found is then compared with the user's own. */
export function StepsToStyleType({ afterPhotoAnalysis, handleATChanged }: Props) {
  const { navigate } = useTypedNavigation();
  const { gender } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const saveProfile = useSaveProfile();
  const close = useCloseScreens([ScreenNames.retakeSelfieAndQuiz, ScreenNames.styleTypeSelectResult]);
  const { sections, selected, selectAnswer, loading, findStyleType } = useQuiz(afterPhotoAnalysis.detectedArchetypeId);
  const [isFinding, setIsFinding] = useState(false);

  /** Saves body type and height, whichever style type the user has kept. */
  async function saveTheRest() {
    if (await saveProfile(retakeFields(afterPhotoAnalysis, gender, figureTypes))) close();
  }

  async function compare() {
    const isStillHere = rememberPlace();
    setIsFinding(true);
    const detectedArchetypeId = await findStyleType();
    setIsFinding(false);
    if (!detectedArchetypeId || !isStillHere()) return;
    navigate(ScreenNames.styleTypeSelectResult, { detectedArchetypeId, handleATChanged, onContinue: saveTheRest });
  }

  return (
    <>
      <Steps
        steps={[
          {
            key: 'introduction',
            part: 2,
            draw: () => (
              <Introduction
                picture={require('../../../assets/images/phoneHand.png')}
                title={strings.styleQuiz_title}
                text={strings.styleQuiz_text}
              />
            ),
          },
          ...sections.map((section) => ({
            key: String(section.number),
            part: 2,
            draw: () => <QuizSectionRender {...{ section, selected, selectAnswer }} />,
            isAnswered: section.questions.some(({ id }) => selected.includes(id)),
          })),
        ]}
        lastText={strings.save}
        onEnd={compare}
        isBusy={isFinding}
      />
      <QuizLoader isVisible={loading} />
    </>
  );
}
