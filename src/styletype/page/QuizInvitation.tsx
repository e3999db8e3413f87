import { useAccountContext } from '@/api/AccountProvider';
import { AccuracyImprove } from '@/colortype/AccuracyImprove';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { Icon } from '@/ui/icons/Icon';

/** Invites users to the quiz whose style type is based on their selfie only. */
export function QuizInvitation() {
  const { accuracy } = useAccountContext();
  const { quizStyleFormula } = useExperiments();
  const { navigate } = useTypedNavigation();
  if (accuracy?.style_quiz || !quizStyleFormula.value) return null;
  return (
    <AccuracyImprove
      title={strings.accuracyImproveTitle2}
      text={strings.accuracyImproveText2}
      buttonText={strings.accuracyImproveButton2}
      icon={<Icon name="quiz" size={20} />}
      color="#E7F5D5"
      onPress={() => navigate(ScreenNames.quizStyleFormula)}
    />
  );
}
