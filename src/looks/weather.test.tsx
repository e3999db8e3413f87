import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { Text } from 'react-native';
import { askPosition } from '@/device/position';
import { StagedExperiments } from '@/state/experiments';
import { useFetchWeatherOnFocus, useWeatherContext } from './useWeatherContext';

jest.mock('@/device/position');

const forecast = 'GET outside/data/2.5/forecast';

function Weather() {
  const { today, locationPermission, getWeatherInfo } = useWeatherContext();
  useFetchWeatherOnFocus();
  return <Text>{today ? getWeatherInfo(today).degrees : `allowed: ${locationPermission}`}</Text>;
}

test.each([
  ['asks nobody where they are elsewhere', false, { latitude: 1, longitude: 2 }, 'allowed: false', 0],
  ['shows where the user is', true, { latitude: 1, longitude: 2 }, '21°F', 1],
  ['stays away when they refuse', true, null, 'allowed: false', 0],
  ['waits when the phone can’t tell', true, undefined, 'allowed: true', 0],
])('the weather %s', async (_, isNewest, position, shown, asked) => {
  jest.mocked(askPosition).mockReset().mockResolvedValue(position);
  const on = { value: 'a', isFetched: true, isVariantA: true, isVariantB: false };
  const app = await renderApp(
    <StagedExperiments value={isNewest ? { newMainScreenV4: on, mainScreenChangedBanners: on } : {}}>
      <Weather />
    </StagedExperiments>,
    { replies: { [forecast]: { list: [{ dt: 0, dt_txt: '1970-01-01 00:00:00', main: { temp: 21.2 } }] } } },
  );
  await act(async () => {});
  expect(app.getByText(shown)).toBeTruthy();
  expect(app.backend.bodiesOf(forecast)).toHaveLength(asked);
  expect(askPosition).toHaveBeenCalledTimes(Number(isNewest));
});
