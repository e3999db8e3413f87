import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { weatherApi } from '@/api/api';
import { latest } from '@/api/latest';
import { deviceLocale } from '@/device/locale';
import { askPosition } from '@/device/position';
import { settings } from '@/settings';
import { useExperiments } from '@/state/experiments';
import { sharedState, useShared } from '@/state/sharedState';
import { type Forecast, getWeatherInfo } from './weatherInfo';

type Weather = {
  today?: Forecast;
  tomorrow?: Forecast /** The user lets the app know where they are. */;
  locationPermission: boolean;
};

const weather = sharedState<Weather>({ locationPermission: false });
const question = latest();

/** The weather where the user is, for the outfits of the day. */
export function useWeatherContext() {
  return { ...useShared(weather), getWeatherInfo, loadWeather: useLoadWeather() };
}

/** Asks for the weather each time the screen comes to the front. */
export function useFetchWeatherOnFocus() {
  const loadWeather = useLoadWeather();
  useFocusEffect(useCallback(() => void loadWeather(), [loadWeather]));
}

/** Only the newest home screen shows the weather: elsewhere nobody is asked where they are. */
function useLoadWeather() {
  const { newMainScreenV4, mainScreenChangedBanners } = useExperiments();
  const isShown = Boolean(newMainScreenV4.value && mainScreenChangedBanners.isVariantA);
  return useCallback(async () => (isShown ? load() : undefined), [isShown]);
}

async function load() {
  const turn = question.start();
  const position = await askPosition();
  if (!turn.isCurrent()) return;
  weather.set((now) => ({ ...now, locationPermission: position !== null }));
  if (!position) return;
  const params = {
    lat: position.latitude,
    lon: position.longitude,
    appid: settings.weatherKey,
    units: deviceLocale.temperatureUnit === 'fahrenheit' ? 'imperial' : 'metric',
  };
  const reply = await weatherApi
    .get<{ list?: Forecast[] }>('forecast', { params, signal: turn.signal })
    .catch(() => undefined);
  const list = reply?.data.list;
  if (!list?.length || !turn.isCurrent()) return;
  const noon = tomorrowNoon();
  weather.set((now) => ({ ...now, today: list[0], tomorrow: list.find(({ dt_txt }) => dt_txt === noon) }));
}

function tomorrowNoon() {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  const two = (part: number) => String(part).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} 12:00:00`;
}
