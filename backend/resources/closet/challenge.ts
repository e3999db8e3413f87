import type { Resource } from '../../resource';
import { type User, userPart } from '../../users';
import type { World } from '../../world';

/** The days on which the user has checked in with an outfit, each as the time in milliseconds when the day began. */
const checkInsOf = userPart<number[]>('checkIns', {
  start: () => [],
  takeIn: (own, guest) => own.push(...guest.filter((day) => !own.includes(day))),
});

const dayOf = (moment: number) => new Date(moment).setHours(0, 0, 0, 0);
const dayMs = 86_400_000;

/** Counts today as a day with a check-in. */
export function checkIn({ clock }: World, user: User) {
  const [days, today] = [checkInsOf(user), dayOf(clock.now())];
  if (!days.includes(today)) days.push(today);
}

/** The closet challenge: a photo of the day's outfit on each of a number of days. */
export const challenge: Resource = (app, { clock }) => {
  app.get('/api/wardrobe_v2/challenge_stat', (c) => {
    const { user } = c.var;
    const today = dayOf(clock.now());
    return c.json({
      stat_settings: user.profile.settings.wardrobe_challenge ?? null,
      // days with a change of the clocks are an hour longer or shorter
      day_list: checkInsOf(user).map((day) => ({ days_ago: Math.round((today - day) / dayMs) })),
    });
  });
};
