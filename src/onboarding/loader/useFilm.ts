import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { keepAwake } from '@/device/keepAwake';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useNativeDriver } from '@/ui/motion/nativeDriver';

const makeValues = () => ({
  /** How many faces have passed the middle. */
  face: new Animated.Value(0),
  faces: new Animated.Value(1),
  portraits: [new Animated.Value(0), new Animated.Value(0)],
  /** Each message of the chat, from 0 (hidden) to 1 (in place). */
  messages: [new Animated.Value(0), new Animated.Value(0), new Animated.Value(0)],
  clothes: new Animated.Value(1),
  /** From 0 (beyond the right edge) to 1 (as far left as the row goes). */
  clothesWay: new Animated.Value(0),
  icons: new Animated.Value(0),
  iconsWay: new Animated.Value(0),
});
export type FilmValues = ReturnType<typeof makeValues>;

type Cue = [ms: number, play: () => void];

/** The film's timetable, in milliseconds from its beginning. */
function script({ portraits, messages, ...film }: FilmValues, showHeadline: (place: number) => void, end: () => void) {
  const move = (value: Animated.Value, toValue: number, duration = 500, delay = 0) =>
    Animated.timing(value, { toValue, duration, delay, easing: Easing.inOut(Easing.ease), useNativeDriver }).start();
  const cues: Cue[] = [
    [4200, () => showHeadline(1)],
    [4500, () => move(film.face, 1)],
    [7200, () => showHeadline(2)],
    [7500, () => move(film.face, 2)],

    [10_000, () => showHeadline(3)],
    [10_000, () => move(film.faces, 0)],
    [10_000, () => move(portraits[0], 1)],
    [12_200, () => showHeadline(4)],
    [12_500, () => move(portraits[0], 0)],
    [12_500, () => move(portraits[1], 1)],

    [14_500, () => showHeadline(5)],
    ...messages.map((message, i): Cue => [14_500 + i * 900, () => appear(message)]),
    [18_500, () => showHeadline(6)],
    [18_700, () => messages.forEach((message) => move(message, 0, 350))],

    [19_100, () => move(film.clothesWay, 1, 3000)],
    [20_100, () => showHeadline(7)],
    [23_300, () => showHeadline(8)],
    [23_600, () => move(film.clothes, 0, 300)],

    [23_900, () => move(film.iconsWay, 1, 1500)],
    [23_900, () => move(film.icons, 1, 300, 500)],
    [26_400, end],
  ];
  return cues;
}

const appear = (message: Animated.Value) =>
  Animated.spring(message, { toValue: 1, speed: 10, bounciness: 1, useNativeDriver }).start();

/**
 * Plays the film once, starting when its slide first shows. It runs on while the user is on another slide, and keeps
 * the phone awake.
 */
export function useFilm(isCurrentSlide: boolean, onEnd?: () => void) {
  const [values] = useState(makeValues);
  const [headline, setHeadline] = useState(0);
  const [hasBegun, setHasBegun] = useState(false);
  if (isCurrentSlide && !hasBegun) setHasBegun(true);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!hasBegun) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingPersonalizationView);
    const letSleep = keepAwake();
    const timers = script(values, setHeadline, () => {
      letSleep();
      end();
    }).map(([ms, play]) => setTimeout(play, ms));
    return () => {
      timers.forEach(clearTimeout);
      letSleep();
    };
  }, [hasBegun, values]);

  return { values, headline };
}
