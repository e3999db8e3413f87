import { deviceLocale } from '@/device/locale';
import { inShape } from '@/general/inShape';
import { checkIsToday } from '@/general/time';
import { shortLocaleName } from '@/i18n/locale';
import { strings } from '@/i18n/strings';
import type { IconName } from '@/ui/icons/Icon';

/** An entry of the weather service's forecast. */
export type Forecast = {
  /** Unix seconds. */
  dt: number;
  /** As "2026-03-05 12:00:00". */
  dt_txt: string;
  main: { temp: number };
  weather?: { icon: string }[];
};

const example = { dt: NaN, dt_txt: '', main: { temp: NaN }, weather: [] as unknown[] };

/** The forecasts in a reply of the weather service. Entries without time or temperature are left out. */
export const readForecasts = (body: unknown): Forecast[] =>
  inShape(body, { list: [] as unknown[] })
    .list.map((entry) => inShape(entry, example))
    .filter(({ dt, dt_txt, main }) => dt_txt && Number.isFinite(dt + main.temp))
    .map((forecast) => ({ ...forecast, weather: forecast.weather.map((sky) => inShape(sky, { icon: '' })) }));

/** By the codes of the weather service, without their letter for day or night. */
const icons: Record<string, IconName> = {
  '01': 'sunny',
  '02': 'fair',
  '03': 'cloudy',
  '04': 'cloudy',
  '09': 'showers',
  '10': 'rain',
  '11': 'storm',
  '13': 'snow',
  '50': 'cloudy',
};

/** What to show of a forecast: an icon if there is one, the temperature, and the day. */
export function getWeatherInfo({ dt, dt_txt, main, weather }: Forecast) {
  return {
    icon: icons[weather?.[0]?.icon.replace(/[dn]/, '') ?? ''] as IconName | undefined,
    degrees: `${Math.round(main.temp)}${deviceLocale.temperatureUnit === 'fahrenheit' ? '°F' : '°C'}`,
    date: checkIsToday(dt * 1000) ? strings.today : dayOf(new Date(dt_txt.replace(' ', 'T')), shortLocaleName),
  };
}

/** "March 5th", "5 Mars", "Marzo 5" or "März 5.". */
export function dayOf(date: Date, language: string): string {
  const name = date.toLocaleDateString(language, { month: 'long' });
  const month = name.slice(0, 1).toUpperCase() + name.slice(1);
  const day = date.getDate();
  if (language === 'fr') return `${day === 1 ? '1er' : day} ${month}`;
  const ordinals: Record<string, string> = { it: `${day}`, de: `${day}.`, es: `${day}º` };
  return `${month} ${ordinals[language] ?? day + englishEnding(day)}`;
}

/** The ending in 1st, 2nd, 3rd, 4th, 11th. */
function englishEnding(day: number) {
  const isTeen = day > 10 && day < 20;
  return (!isTeen && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th';
}
