import { act } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { askForPosition, getPosition } from '@/device/position';
import { useFetchWeatherOnFocus, useWeatherContext } from './useWeatherContext';

jest.mock('@/device/position');

const forecast = 'GET outside/data/2.5/forecast';

function Weather() {
  const { today, locationPermission, getWeatherInfo } = useWeatherContext();
  useFetchWeatherOnFocus();
  return <Text>{today ? getWeatherInfo(today).degrees : `allowed: ${locationPermission}`}</Text>;
}

test.each([
  ['shows where the user is', true, { latitude: 1, longitude: 2 }, '21°F', 1],
  ['stays away when they refuse', false, undefined, 'allowed: false', 0],
  ['waits when the phone can’t tell', true, undefined, 'allowed: true', 0],
])('the weather %s', async (_, isAllowed, position, shown, asked) => {
  jest.mocked(askForPosition).mockResolvedValue(isAllowed);
  jest.mocked(getPosition).mockResolvedValue(position);
  const app = await renderApp(<Weather />, {
    replies: { [forecast]: { list: [{ dt: 0, dt_txt: '1970-01-01 00:00:00', main: { temp: 21.2 } }] } },
  });
  await act(async () => {});
  expect(app.getByText(shown)).toBeTruthy();
  expect(app.backend.bodiesOf(forecast)).toHaveLength(asked);
});

test('who comes back to the app in the morning sees no weather of yesterday', async () => {
  jest.mocked(askForPosition).mockResolvedValue(true);
  jest.mocked(getPosition).mockResolvedValue({ latitude: 1, longitude: 2 });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const forecastOf = (temp: number) => ({ list: [{ dt: 0, dt_txt: '1970-01-01 00:00:00', main: { temp } }] });
  const app = await renderApp(<Weather />, { replies: { [forecast]: forecastOf(20) } });
  await act(async () => {});
  expect(app.getByText('20°F')).toBeTruthy();
  app.backend.replies[forecast] = forecastOf(30);
  await act(async () => listen.mock.calls.forEach(([, hear]) => hear('active')));
  expect(app.getByText('30°F')).toBeTruthy();
});
