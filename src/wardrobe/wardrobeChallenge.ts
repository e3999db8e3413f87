import { useEffect } from 'react';
import { api } from '@/api/api';
import { currentUser } from '@/api/credentials';
import { bodyOrNull } from '@/api/httpClient';
import { latest } from '@/api/latest';
import { useAppState } from '@/general/activity';
import { inShape } from '@/general/inShape';
import { sharedState, useShared } from '@/state/sharedState';
import { userTimer } from '@/state/userTimer';
import { setReminders } from './challenge/reminders';

export type ChallengeStat = {
  stat_settings: { day_count: number; notification_time: { hour: number; minute: number } };
  /** One entry for each day with a check-in; 0 is today. */
  day_list: { days_ago: number }[];
};

/** The closet challenge: a photo of the day's outfit on a number of days. */
export type WardrobeChallenge = {
  /** The number of days in all. Null while there is no challenge, or while it is unknown. */
  duration: number | null;
  /** The number of days with a check-in, in a row or not. */
  daysPassed: number | null;
  todayCompleted: boolean;
  challengeComplete: boolean;
};

const none: WardrobeChallenge = { duration: null, daysPassed: null, todayCompleted: false, challengeComplete: false };
const challenge = sharedState(none);
export const useWardrobeChallenge = () => useShared(challenge);

/** The day as the events of a check-in name it: the number of days left. */
export const dayOf = ({ duration, daysPassed }: WardrobeChallenge) => (duration ?? 0) - (daysPassed ?? 0);

export const challengeAdapter = ({ stat_settings, day_list }: ChallengeStat) => ({
  duration: stat_settings.day_count,
  daysPassed: day_list.length,
  todayCompleted: day_list.some(({ days_ago }) => days_ago === 0),
  challengeComplete: day_list.length >= stat_settings.day_count,
});

/** Keeps the challenge and its reminders in sync with the backend. Used once, outside of all screens. */
export function useKeepChallenge() {
  const user = useShared(currentUser);
  useEffect(() => {
    if (user) void updateChallengeData();
  }, [user]);
  useAppState((state) => {
    if (state === 'active' && user) void updateChallengeData();
  });
}

const retryMs = 10_000;
const questions = latest();
const nextTry = userTimer();

/**
 * Requests the state of the challenge and sets the reminders anew. Never rejects: after a failure the known state
 * stays, and it asks again later.
 */
export async function updateChallengeData(): Promise<void> {
  nextTry.stop();
  const turn = questions.start();
  const answer = await bodyOrNull(api.get('wardrobe_v2/challenge_stat', { isSentOnce: true }));
  if (!turn.isCurrent()) return;
  if (!answer) return nextTry.start(updateChallengeData, retryMs);
  const stat = readStat(answer);
  challenge.set(stat ? challengeAdapter(stat) : none);
  if (stat) void setReminders(stat);
}

function readStat(answer: unknown): ChallengeStat | null {
  const { stat_settings, day_list } = inShape(answer, {
    stat_settings: { day_count: 0, notification_time: { hour: 0, minute: 0 } },
    day_list: [] as ChallengeStat['day_list'],
  });
  return stat_settings.day_count ? { stat_settings, day_list } : null;
}
