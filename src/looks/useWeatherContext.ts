import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { weatherApi } from '@/api/api';
import { bodyOrNull } from '@/api/httpClient';
import { latest } from '@/api/latest';
import { deviceLocale } from '@/device/locale';
import { askForPosition, getPosition } from '@/device/position';
import { useAppState } from '@/general/activity';
import { settings } from '@/settings';
import { sharedState, useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type Forecast, getWeatherInfo, readForecasts } from './weatherInfo';

const weather = sharedState<{ today?: Forecast; tomorrow?: Forecast }>({});
/** Remembered and read ahead, so that the weather has its place from the start and nothing moves when it comes. */
const locationPermission = storedState<boolean>('locationPermission');
void locationPermission.read();
const question = latest();

/** The weather where the user is, for the outfits of the day. */
export const useWeatherContext = () => ({
  ...useShared(weather),
  /** The user lets the app know where they are. */
  locationPermission: useShared(locationPermission) === true,
  getWeatherInfo,
  loadWeather,
});

/**
 * Asks for the weather each time the screen comes to the front, and the app with it: phones keep apps overnight. Only who
 * shows it does: elsewhere nobody is asked where they are.
 */
export function useFetchWeatherOnFocus() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
  useAppState((state) => {
    if (isFocused && state === 'active') refresh();
  });
}

const refresh = () => void loadWeather().catch(() => {}); // without a line it comes another time

async function loadWeather() {
  const turn = question.start();
  const isAllowed = await askForPosition();
  if (!turn.isCurrent()) return;
  void locationPermission.change(() => isAllowed);
  const position = isAllowed ? await getPosition() : undefined;
  if (!position || !turn.isCurrent()) return;
  const params = {
    lat: position.latitude,
    lon: position.longitude,
    appid: settings.weatherKey,
    units: deviceLocale.temperatureUnit === 'fahrenheit' ? 'imperial' : 'metric',
  };
  const list = readForecasts(await bodyOrNull(weatherApi.get('forecast', { params, signal: turn.signal })));
  if (!list.length || !turn.isCurrent()) return;
  const noon = tomorrowNoon();
  weather.set({ today: list[0], tomorrow: list.find(({ dt_txt }) => dt_txt === noon) });
}

function tomorrowNoon() {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  const two = (part: number) => String(part).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} 12:00:00`;
}
