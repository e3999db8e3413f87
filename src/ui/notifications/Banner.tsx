import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, type View } from 'react-native';
import { useDelayed } from '@/general/timers';
import { KivNotification } from '../KivNotification';
import { draggable, useDrag } from '../motion/useDrag';
import { useSlide } from '../motion/useSlide';
import type { InAppNotification } from './banners';

type Props = {
  notification: InAppNotification;
  isOpen: boolean;
  onClose: () => void;
  onGone: () => void;
};

/**
 * The banners that have been shown. One that moves into a sheet, or out of it, is mounted again but must not vibrate
 * again.
 */
const known = new WeakSet<InAppNotification>();

const shownMs = 4000;
/** A banner that is pushed up by more points than this closes. */
const swipeThreshold = 15;

/** Slides in at the top of the app, stays for a while, and closes at a tap or a push upwards. */
export function Banner({ notification, isOpen, onClose, onGone }: Props) {
  const banner = useRef<View>(null);
  const slide = useSlide({ isOpen, outOfSight: () => -(banner.current?.offsetHeight || 200), onGone });
  const dragHandlers = useDrag({
    value: slide.offset,
    axis: 'y',
    range: [-Infinity, 0],
    slop: 4,
    isOff: !isOpen,
    onRelease(offset, velocity) {
      slide.slideBack(velocity);
      if (offset < -swipeThreshold) onClose();
    },
  });
  const closeLater = useDelayed(onClose, shownMs);
  useEffect(closeLater, [notification, closeLater]);
  const [isNews] = useState(() => !known.has(notification));
  useEffect(() => void known.add(notification), [notification]);

  return (
    <Animated.View ref={banner} style={[styles.banner, slide.style]} {...dragHandlers}>
      <Pressable role="alert" focusable={false} onPress={onClose}>
        <KivNotification title={notification.title} message={notification.message} isOpen={isOpen} vibrate={isNews} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ banner: { position: 'absolute', top: 0, left: 0, right: 0, ...draggable } });
