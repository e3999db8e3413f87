import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { afterStart, latePart } from '../latePart';
import { placesOfToasts, type ShownToast } from './placesOfToasts';

const Toast = afterStart(latePart(async () => (await import('./Toast')).Toast));
const ToastPlace = afterStart(latePart(async () => (await import('./ToastPlace')).ToastPlace));

type Props = {
  toasts: ShownToast[];
  isAtTop: boolean;
  onMeasure: (id: number, height: number) => void;
  onClose: (toastKey: string) => void;
  onGone: (id: number) => void;
};

/** Lies over the whole app and lets every touch beside the toasts through. */
export function ToastStack({ toasts, isAtTop, onMeasure, onClose, onGone }: Props) {
  const { height } = useWindowDimensions();
  const places = placesOfToasts(toasts, isAtTop, height);
  return (
    <View style={styles.overlay} role="status" aria-live="polite">
      {toasts.map(({ id, toastKey, backgroundColor, body, isLeaving }) => (
        <ToastPlace
          key={id}
          top={places.get(id)}
          isLeaving={isLeaving}
          onMeasure={(height) => onMeasure(id, height)}
          onGone={() => onGone(id)}
        >
          <Toast toastKey={toastKey} backgroundColor={backgroundColor} onCloseButtonPress={onClose}>
            {body}
          </Toast>
        </ToastPlace>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
