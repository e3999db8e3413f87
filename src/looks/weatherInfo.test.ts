import { dayOf, getWeatherInfo, readForecasts } from './weatherInfo';

jest.mock('@/device/locale', () => ({
  deviceLocale: { tag: 'en-GB', languages: ['en-GB'], temperatureUnit: 'celsius' },
}));

test.each([
  ['en', 'March 1st', 'March 3rd', 'March 12th'],
  ['fr', '1er Mars', '3 Mars', '12 Mars'],
  ['it', 'Marzo 1', 'Marzo 3', 'Marzo 12'],
  ['de', 'März 1.', 'März 3.', 'März 12.'],
  ['es', 'Marzo 1º', 'Marzo 3º', 'Marzo 12º'],
])('days are said as in %s', (language, ...said) => {
  expect([1, 3, 12].map((day) => dayOf(new Date(2026, 2, day), language))).toEqual(said);
});

test('English days end as they are said', () => {
  const said = [2, 11, 13, 20, 21, 22, 23, 31].map((day) => dayOf(new Date(2026, 2, day), 'en').slice('March '.length));
  expect(said).toEqual(['2nd', '11th', '13th', '20th', '21st', '22nd', '23rd', '31st']);
});

const forecast = (temp: number, icon?: string) => ({
  dt: Date.now() / 1000,
  dt_txt: '2026-03-05 12:00:00',
  main: { temp },
  weather: icon ? [{ icon }] : undefined,
});

test.each([
  [21.5, '01n', '22°C', 'sunny'],
  [-2.5, '50d', '-2°C', 'cloudy'],
  [0, undefined, '0°C', undefined],
])('%s degrees under %s read %s, with the drawing %s', (temp, code, degrees, icon) => {
  expect(getWeatherInfo(forecast(temp, code))).toEqual({ degrees, icon, date: 'Today' });
});

test('of an odd answer only whole forecasts count', () => {
  const whole = forecast(21);
  const odd = [null, {}, { ...whole, main: null }, { ...whole, dt_txt: null }, { ...whole, weather: [{ icon: null }] }];
  const read = readForecasts({ list: [...odd, whole] });
  expect(read.map((one) => getWeatherInfo(one).degrees)).toEqual(['21°C', '21°C']);
  expect(readForecasts({ list: null })).toEqual([]);
});
