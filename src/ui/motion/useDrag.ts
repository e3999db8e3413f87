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
  /** How many points a finger must go before it drags. */
  slop: number;
  isOff?: boolean;
  /** Asked as the finger comes down. */
  mayStart?: (event: GestureResponderEvent) => boolean;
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
  let ahead = 0; // how far beyond the slop the finger was when the drag began: much, on a busy phone
  let caughtUp = 0; // what share of that has been made up for: at one blow it would be a jump
  let start: number | undefined; // unknown until the phone has told where it stopped the animation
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

/** A mouse that drags over text would select it, which ends the drag. Inputs keep their selection. */
function keepFromSelecting(event: GestureResponderEvent) {
  const { type } = event.nativeEvent as { type?: string };
  if (type === 'mousedown' && !('value' in Object(event.target))) event.preventDefault();
}
