import { useEffect, useState } from 'react';
import {
  type Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  type ViewStyle,
} from 'react-native';

type Drag = {
  /** What the finger moves, in points. */
  value: Animated.Value;
  axis: 'x' | 'y';
  /** From where to where it can be moved. */
  range?: [number, number];
  /** Asked once as the finger comes down. */
  mayStart?: (event: GestureResponderEvent) => boolean;
  /** Whether a finger that has gone `way` points along the axis is dragging this. */
  accepts: (way: number) => boolean;
  /** The finger let go at `offset`, with `speed` points per second. A drag taken from us ends as if never begun: 0, 0. */
  onRelease: (offset: number, speed: number) => void;
};

/** A finger that rests this long before it lets go throws nothing. */
const restMs = 100;

/** For what is dragged: keeps browsers from scrolling the page along. Lists inside still scroll; phones don't know it. */
export const draggable = { touchAction: 'none' } as ViewStyle;

/** Touch handlers with which a finger takes hold of an animated value, even in mid-animation, and moves it along. */
export function useDrag(drag: Drag) {
  const [follower] = useState(() => followFinger(drag));
  useEffect(() => follower.update(drag));
  return follower.panHandlers;
}

/** One responder for all draws: a new one would forget the finger that is on the screen. */
function followFinger(drag: Drag) {
  let mayStart = true;
  let start: number | undefined; // unknown until the phone has told where it stopped the animation
  let movedAt = 0;

  const offset = (gesture: PanResponderGestureState) => {
    const [min, max] = drag.range ?? [-Infinity, Infinity];
    return Math.min(Math.max((start ?? 0) + gesture[`d${drag.axis}`], min), max);
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      mayStart = drag.mayStart?.(event) ?? true;
      return false;
    },
    onMoveShouldSetPanResponder(_, { dx, dy }) {
      const [along, across] = drag.axis === 'x' ? [dx, dy] : [dy, dx];
      return mayStart && Math.abs(along) > Math.abs(across) && drag.accepts(along);
    },
    onPanResponderGrant() {
      start = undefined;
      drag.value.stopAnimation((value) => {
        start = value;
      });
    },
    onPanResponderMove(_, gesture) {
      movedAt = Date.now();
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
