import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { InvitationPage } from './InvitationPage';
import { LaterButton } from './LaterButton';

type Props = { onButtonPress: () => void; onClose: () => void };

/** Says what the challenge is good for. */
export const InitialSlide = ({ onButtonPress, onClose }: Props) => (
  <InvitationPage title={strings.unlockClosetPotential} text={strings.mostOutOfCloset}>
    <LargeButton text={strings.letsDoIt} withArrow onPress={onButtonPress} />
    <LaterButton onPress={onClose} />
  </InvitationPage>
);
