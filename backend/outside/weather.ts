import type { Resource } from '../resource';

const stepSeconds = 3 * 60 * 60;
const steps = 40;

/** The sky of each day in turn, by the codes of the weather service. */
const skies = ['01', '02', '03', '10', '02', '01', '04', '09'];

/** Warmer near the equator, in summer (by the hemisphere) and in the afternoon. */
function celsius(time: Date, latitude: number) {
  const season = Math.cos(((time.getUTCMonth() + time.getUTCDate() / 31 - 6.5) / 12) * 2 * Math.PI);
  const sun = Math.cos(((time.getUTCHours() - 14) / 24) * 2 * Math.PI);
  const warmth = 27 - Math.abs(latitude) * 0.32 + season * latitude * 0.22 + sun * 4;
  return warmth + Math.sin(time.getUTCDate() * 2.4) * 2;
}

/** The weather service: a forecast for five days in steps of three hours. */
export const weather: Resource = (app, world) => {
  app.get('/outside/data/2.5/forecast', (c) => {
    const latitude = Number(c.req.query('lat')) || 0;
    const first = Math.floor(world.clock.seconds() / stepSeconds) * stepSeconds; // the step under way: still today
    const list = Array.from({ length: steps }, (_, i) => {
      const dt = first + i * stepSeconds;
      const time = new Date(dt * 1000);
      const degrees = celsius(time, latitude);
      const isDay = time.getUTCHours() >= 6 && time.getUTCHours() < 21;
      return {
        dt,
        dt_txt: time.toISOString().slice(0, 19).replace('T', ' '),
        main: { temp: Number((c.req.query('units') === 'imperial' ? degrees * 1.8 + 32 : degrees).toFixed(2)) },
        weather: [{ icon: `${skies[time.getUTCDate() % skies.length]}${isDay ? 'd' : 'n'}` }],
      };
    });
    return c.json({ list });
  });
};
