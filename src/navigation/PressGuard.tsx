import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDelayed } from '@/general/timers';
import { getRouteInFront } from './navigate';
import { container } from './open';
import { TabsEnum } from './screenNames';

/** Milliseconds in which a screen moves in or out. */
const movementMs = 350;

/**
 * Catches the second press of a double one. Otherwise Android, and iPhones since iOS 26, pass it on to the screen that
 * has just opened.
 */
export function PressGuard(): ReactNode {
  const [isOn, setIsOn] = useState(false);
  const letGo = useDelayed(() => setIsOn(false), movementMs);
  const front = useRef<Front>({});
  const isSwipe = useRef(false);
  const follow = useEffectEvent(() => {
    const [before, now] = [front.current, inFront()];
    front.current = now;
    if (isSwipe.current) return; // the phone reports a swipe back only when the screen has moved out
    const isOtherTab = before.tab && now.tab && before.tab !== now.tab; // tabs don't move
    if (!before.screen || before.screen === now.screen || isOtherTab) return;
    setIsOn(true);
    letGo();
  });
  useEffect(() => {
    front.current = inFront();
    const stops = [
      container.addListener('__unsafe_action__', ({ data: { action } }) => {
        // only the phone names both the screen that closes and its stack, but for what `useTypedNavigation` closes
        isSwipe.current = action.type === 'POP' && Boolean(action.source && action.target) && !('isOfTheApp' in action);
      }),
      container.addListener('state', () => follow()),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
  return isOn && <View collapsable={false} testID="pressGuard" style={StyleSheet.absoluteFill} />;
}

type Front = { tab?: string; screen?: string };

function inFront(): Front {
  const route = getRouteInFront();
  if (!route || !(route.name in TabsEnum)) return { screen: route?.key };
  const { routes, index = 0 } = route.state ?? { routes: [] };
  return { tab: route.name, screen: routes[index]?.key };
}
