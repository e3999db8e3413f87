import { useEffect, useState } from 'react';
import {
  type Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  type ViewStyle,
} from 'react-native';

type Drag = {
  /** The value that the finger changes, in points. */
  value: Animated.Value;
  axis: 'x' | 'y';
  /** The lowest and the highest value. */
  range?: [number, number];
  /** How many points a finger must move before it drags. */
  slop: number;
  isOff?: boolean;
  /** Called when the finger touches the screen. */
  mayStart?: (event: GestureResponderEvent) => boolean;
  /**
   * Called with the value and the speed, in points per second, when the finger lets go. If something else takes the
   * touch over, called with 0, 0, as if the drag had never begun.
   */
  onRelease: (offset: number, speed: number) => void;
};

/** A finger that rests this many milliseconds before it lets go has no speed. */
const restMs = 100;

/**
 * The style of whatever can be dragged: browsers would scroll the page as well. Lists inside still scroll. Phones
 * ignore it.
 */
export const draggable = { touchAction: 'none' } as ViewStyle;

/** Returns touch handlers by which a finger moves an animated value, even in the middle of an animation. */
export function useDrag(drag: Drag) {
  const [follower] = useState(() => followFinger(drag));
  useEffect(() => follower.update(drag));
  return follower.panHandlers;
}

/** Keeps one responder for all renders: a new one would lose the finger that is on the screen. */
function followFinger(drag: Drag) {
  let mayStart = true;
  let ahead = 0; // how far beyond the slop the finger was when the drag began: far, on a busy phone
  let caughtUp = 0; // how much of that has been made up for, from 0 to 1: all at once would be a jump
  let start: number | undefined; // undefined until the phone has reported where it stopped the animation
  let movedAt = 0;

  const within = (offset: number) => {
    const [min, max] = drag.range ?? [-Infinity, Infinity];
    return Math.min(Math.max(offset, min), max);
  };
  const offset = (gesture: PanResponderGestureState) =>
    within((start ?? 0) + ahead * caughtUp + gesture[`d${drag.axis}`]);

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      keepFromSelecting(event);
      mayStart = drag.mayStart?.(event) ?? true;
      return false;
    },
    onMoveShouldSetPanResponder(_, { dx, dy }) {
      const [along, across] = drag.axis === 'x' ? [dx, dy] : [dy, dx];
      ahead = along - Math.sign(along) * drag.slop;
      const isDrag = Math.abs(along) > drag.slop && Math.abs(along) > Math.abs(across) && within(along) !== 0;
      return isDrag && mayStart && !drag.isOff;
    },
    onPanResponderGrant() {
      start = undefined;
      caughtUp = 0;
      drag.value.stopAnimation((value) => {
        start = value;
      });
    },
    onPanResponderMove(_, gesture) {
      movedAt = Date.now();
      caughtUp += (1 - caughtUp) / 3;
      if (start !== undefined) drag.value.setValue(offset(gesture));
    },
    onPanResponderRelease(_, gesture) {
      const isThrown = Date.now() - movedAt < restMs;
      drag.onRelease(offset(gesture), isThrown ? gesture[`v${drag.axis}`] * 1000 : 0);
    },
    onPanResponderTerminate: () => drag.onRelease(0, 0),
  });

  return {
    panHandlers,
    update(latest: Drag) {
      drag = latest;
    },
  };
}

/** Keeps a mouse from selecting text while it drags, which would end the drag. Inputs can still be selected in. */
function keepFromSelecting(event: GestureResponderEvent) {
  const { type } = event.nativeEvent as { type?: string };
  if (type === 'mousedown' && !('value' in Object(event.target))) event.preventDefault();
}
