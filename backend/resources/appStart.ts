import { readJson } from '../general/body';
import type { Resource } from '../resource';
import { looksOfToday } from './looks/personal';

/** Reads "24.12.2025, 08:30:00", the local time on the user's phone, as if it were UTC. */
function localTime(text = ''): number | undefined {
  const [day, month, year, ...time] = text.match(/\d+/g)?.map(Number) ?? [];
  const moment = Date.UTC(year, month - 1, day, ...time);
  return Number.isNaN(moment) ? undefined : moment;
}

const dayOf = (ms: number) => new Date(ms).toISOString().slice(0, 10);

/** The app calls this at every start, often before it has an account. On a new day it makes new looks. */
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
