import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useShared } from '@/state/sharedState';
import { changeToasts, toasts } from '../ToastProvider';
import { TopWindow } from '../TopWindow';
import { placesOfToasts } from './placesOfToasts';
import { Toast } from './Toast';
import { ToastPlace } from './ToastPlace';

const close = (toastKey: string) => changeToasts((toast) => toast.toastKey === toastKey, { isLeaving: true });
const drop = (id: number) => toasts.set((now) => ({ ...now, all: now.all.filter((toast) => toast.id !== id) }));

/** Lies over the whole app and lets every touch beside the toasts through. */
export function ToastStack() {
  const { height } = useWindowDimensions();
  const { all, isAtTop } = useShared(toasts);
  const places = placesOfToasts(all, isAtTop, height);
  return (
    <TopWindow isEmpty={all.length === 0}>
      <View style={styles.overlay} role="status" aria-live="polite">
        {all.map(({ id, toastKey, backgroundColor, body, isLeaving }) => (
          <ToastPlace
            key={id}
            top={places.get(id)}
            isLeaving={isLeaving}
            onMeasure={(measured) => changeToasts((toast) => toast.id === id, { height: measured })}
            onGone={() => drop(id)}
          >
            <Toast toastKey={toastKey} backgroundColor={backgroundColor} onCloseButtonPress={close}>
              {body}
            </Toast>
          </ToastPlace>
        ))}
      </View>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
