import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useShared } from '@/state/sharedState';
import { afterStart, latePart } from '../latePart';
import { TopWindow } from '../TopWindow';
import { placesOfToasts } from './placesOfToasts';
import { closeToasts, dropToast, measureToast, toasts } from './toasts';

const Toast = afterStart(latePart(async () => (await import('./Toast')).Toast));
const ToastPlace = afterStart(latePart(async () => (await import('./ToastPlace')).ToastPlace));

/** Covers the whole app, but lets every touch beside the toasts through. */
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
            onMeasure={(measured) => measureToast(id, measured)}
            onGone={() => dropToast(id)}
          >
            <Toast toastKey={toastKey} backgroundColor={backgroundColor} onCloseButtonPress={closeToasts}>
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
