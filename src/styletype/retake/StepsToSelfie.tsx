import { Slide1, Slide3, Slide4 } from '@/analysis/InstructionSlides';
import { useAccountContext } from '@/api/AccountProvider';
import { isHeight } from '@/general/height';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, replaceByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { RetakeParams } from '../screens';
import { BodyTypeQuestion } from './BodyTypeQuestion';
import { HeightQuestion } from './HeightQuestion';
import { Introduction } from './Introduction';
import { Steps } from './Steps';
import { useRetakeData } from './useRetakeData';

const figures = {
  FEMALE: require('../../../assets/images/body.png'),
  MALE: require('../../../assets/images/men/body.png'),
};

/**
 * The steps up to the selfie: body type, height and instructions. After the analysis, the second screen of the retake
 * replaces this one.
 */
export function StepsToSelfie({ handleATChanged }: RetakeParams) {
  const navigation = useTypedNavigation();
  const { data, change } = useRetakeData();
  const { gender } = useAccountContext();

  const takeSelfie = () =>
    navigation.navigate(ScreenNames.styleTypeAnalysisScreen, {
      fromScreen: getCurrentRoute(navigation)?.name,
      isNewInstruction: true,
      retakeData: data,
      newRetakeFlow: true,
      onContinue: (detectedArchetypeId) =>
        replaceByName(ScreenNames.retakeSelfieAndQuiz, {
          afterPhotoAnalysis: { ...data, detectedArchetypeId },
          handleATChanged,
        }),
    });

  return (
    <Steps
      steps={[
        {
          key: 'introduction',
          part: 0,
          draw: () => (
            <Introduction picture={figures[gender]} title={strings.slide1_title} text={strings.slide1_text} />
          ),
        },
        {
          key: 'bodyType',
          part: 0,
          draw: () => <BodyTypeQuestion shape={data.shape} onChange={(shape) => change({ shape })} />,
        },
        {
          key: 'height',
          part: 0,
          draw: (isInPlace) => (
            <HeightQuestion height={data.height} isFocused={isInPlace} onChange={(height) => change({ height })} />
          ),
          isAnswered: isHeight(data.height),
        },
        { key: 'selfie', part: 1, draw: () => <Slide1 /> },
        { key: 'phone', part: 1, draw: () => <Slide3 /> },
        { key: 'face', part: 1, draw: () => <Slide4 /> },
      ]}
      onEnd={takeSelfie}
    />
  );
}
