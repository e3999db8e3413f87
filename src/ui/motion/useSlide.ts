import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from './nativeDriver';
import { prefersReducedMotion } from './reducedMotion';

type Options = {
  isOpen: boolean;
  /** Returns how many points away from its place it is out of sight; negative is up. */
  outOfSight: () => number;
  onGone: () => void;
};

const comeIn = { toValue: 0, stiffness: 380, damping: 39, mass: 1, overshootClamping: true, useNativeDriver };
const leave = { ...comeIn, stiffness: 600, damping: 49, restDisplacementThreshold: 4, restSpeedThreshold: 400 };

/** Slides a sheet or a banner in over the window's edge when it appears, and out once it is no longer open. */
export function useSlide({ isOpen, outOfSight, onGone }: Options) {
  const [{ offset, travel, openness }] = useState(slideValues);
  const [fades] = useState(prefersReducedMotion);
  const measure = useEffectEvent(outOfSight);
  const slideOut = () =>
    Animated.spring(offset, { ...leave, toValue: outOfSight() }).start(({ finished }) => finished && onGone());
  const leaveNow = useEffectEvent(slideOut);

  useEffect(() => {
    const edge = measure();
    travel.setValue(edge);
    if (!isOpen) return leaveNow();
    offset.stopAnimation((current) => {
      if (current === farAway) offset.setValue(edge);
      Animated.spring(offset, comeIn).start();
    });
  }, [isOpen, offset, travel]);

  return {
    /** How many points it is away from its place. A drag may change it. */
    offset,
    /** From 0 (out of sight) to 1. */
    openness,
    /** Users who prefer less movement see a fade instead of a slide. */
    style: fades ? { opacity: openness } : { transform: [{ translateY: offset }] },
    /** Moves it back to its place after a drag. If it was closed during the drag, it goes on sliding out. */
    slideBack: (velocity: number) => (isOpen ? Animated.spring(offset, { ...comeIn, velocity }).start() : slideOut()),
  };
}

const farAway = 10_000;

function slideValues() {
  const offset = new Animated.Value(farAway);
  const travel = new Animated.Value(farAway);
  const openness = Animated.divide(offset, travel).interpolate({
    inputRange: [0, 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return { offset, travel, openness };
}
