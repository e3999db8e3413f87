import { readJson } from '../general/body';
import type { Resource } from '../resource';
import { looksOfToday } from './looks/personal';

/** "24.12.2025, 08:30:00", the time on the user's phone, as if it were that time in Greenwich. */
function localTime(text = ''): number | undefined {
  const [day, month, year, ...time] = text.match(/\d+/g)?.map(Number) ?? [];
  const moment = Date.UTC(year, month - 1, day, ...time);
  return Number.isNaN(moment) ? undefined : moment;
}

const dayOf = (ms: number) => new Date(ms).toISOString().slice(0, 10);

/** The app's first word at every start, often before there is an account. A new day brings new looks. */
export const appStart: Resource = (app, world) => {
  app.post('/api/app_start', async (c) => {
    const { visitor } = c.var;
    const { local_timestamp } = await readJson(c, { local_timestamp: '' });
    const now = world.clock.now();
    const localNow = localTime(local_timestamp) ?? now;
    const isToday = (seconds: number) => dayOf(seconds * 1000 - now + localNow) === dayOf(localNow);
    const [newest] = visitor ? looksOfToday(world, visitor, isToday) : [];
    return c.json({ result: { personal_looks: { last_look_time_created: newest?.time_created ?? 0 } } });
  });
};
