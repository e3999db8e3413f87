import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { ModalType, useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { HowItWorksMatchModal } from './HowItWorksMatchModal';

/** Opens the explanation of how a match is calculated. */
export function HowItWorks() {
  const styles = useStyles(buttonStyles);
  const { setupModal } = useModal();
  return (
    <JitterTouchableOpacity
      aria-label={strings.howItWorks}
      hitSlop={{ top: 15, bottom: 15, left: 30, right: 30 }}
      onPress={() => setupModal({ element: <HowItWorksMatchModal />, modalType: ModalType.howItWorksMatch })}
      style={styles.button}
    >
      <Text style={styles.mark}>?</Text>
    </JitterTouchableOpacity>
  );
}

const buttonStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    button: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1.5,
      borderRadius: 10,
      borderColor: colors.black2,
    },
    mark: { ...fixedTextSize(12), fontWeight: '700', color: colors.black2 },
  });
