import { useIsFocused } from '@react-navigation/native';
import { cloneElement, type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { afterPhoneWindow } from '@/device/phoneWindow';
import { CloseButton } from '../buttons';
import { InsideSheet, useTurn } from '../inFront';
import type { ModalDescription } from '../ModalProvider';
import { Sheet } from './Sheet';

type Props = {
  visible: boolean;
  /** Called with false when the sheet closes itself. */
  setVisible: (isVisible: boolean) => void;
  modal: ModalDescription;
  /** Only the content can close the sheet. This property counts, not the one of the same name in `modal`. */
  disableLayoutControl?: boolean;
  /** The content, most often the description's own. */
  children: ReactElement;
};

/** How far the close button stands from the sheet's corner. */
const margin = 30;

/**
 * A bottom sheet. Most contents show in the app-wide one; a feature that needs a sheet of its own renders this. It
 * hides while another screen is in front, as an app link can open one at any time.
 */
export function ModalWrapper({ visible, setVisible, modal, disableLayoutControl, children }: Props) {
  const { height } = useWindowDimensions();
  const isOpen = useIsFocused() && visible;
  const [isThere, setIsThere] = useState(false); // from its opening until it has slid out
  const mayOpen = useTurn(isOpen || isThere);
  if (isOpen && mayOpen && !isThere) setIsThere(true);
  if (!isThere) return null;

  const { modalHeight, closeButton, closeButtonColor, onCloseButtonPress, styles } = modal;
  const close = () => {
    setVisible(false);
    onCloseButtonPress?.();
  };
  return (
    <Sheet
      isOpen={isOpen}
      isLocked={disableLayoutControl}
      onDismiss={() => setVisible(false)}
      onSwipe={close}
      onGone={() => afterPhoneWindow(() => setIsThere(false))}
      style={styles}
    >
      <InsideSheet value={true}>
        {cloneElement(children as ReactElement<{ modalHeight?: number }>, { modalHeight })}
      </InsideSheet>
      {closeButton && (
        <CloseButton
          onPress={close}
          color={closeButtonColor}
          style={{ position: 'absolute', right: margin, top: modalHeight ? height - modalHeight + margin : margin }}
        />
      )}
    </Sheet>
  );
}
