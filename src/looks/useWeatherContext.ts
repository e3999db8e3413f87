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
/** Stored and loaded early, so that the weather has its place from the start and nothing moves when it loads. */
const locationPermission = storedState<boolean>('locationPermission');
void locationPermission.read();
const question = latest();

/** The weather at the user's position, for the outfits of the day. */
export const useWeatherContext = () => ({
  ...useShared(weather),
  /** The user lets the app know their position. */
  locationPermission: useShared(locationPermission) === true,
  getWeatherInfo,
  loadWeather,
});

/**
 * Loads the weather whenever the screen or the app comes to the front, since phones keep apps open overnight. Only
 * screens that show the weather use this, because it may ask for access to the user's position.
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

const refresh = () => void loadWeather().catch(() => {}); // without a connection, the weather loads another time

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
