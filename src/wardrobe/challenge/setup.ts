import { useAccountContext } from '@/api/AccountProvider';
import { updateChallengeData } from '../wardrobeChallenge';

/** Hour "1" to "12", minute "00" to "45", "AM" or "PM". */
export type NotificationTime = [hour: string, minute: string, period: string];

export function on24HourClock([hour, minute, period]: NotificationTime) {
  return { hour: (Number(hour) % 12) + (period === 'PM' ? 12 : 0), minute: Number(minute) };
}

/** Returns a function that begins a challenge of `duration` days. Resolves to true if the backend has saved it. */
export function useSetupChallenge() {
  const { profilePatchAsync } = useAccountContext();
  return async (duration: number, time: NotificationTime): Promise<boolean> => {
    const wardrobe_challenge = { day_count: duration, notification_time: on24HourClock(time) };
    const { saved } = await profilePatchAsync({ settings: { wardrobe_challenge } });
    if (saved) await updateChallengeData();
    return saved;
  };
}
