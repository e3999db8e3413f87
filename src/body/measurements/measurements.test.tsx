import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { BodyMeasurements } from '@/api/account';
import { setCredentials } from '@/api/credentials';
import { navigationRef } from '@/navigation/navigate';
import { subscribeToErrors } from '@/state/events';
import BodyMeasurementsScreen from './BodyMeasurementsScreen';
import EditBodyMeasurementScreen from './EditBodyMeasurementScreen';
import EnterBodyMeasurementsSlidesScreen from './EnterBodyMeasurementsSlidesScreen';

const errors = jest.fn();
subscribeToErrors(errors);
beforeEach(() => {
  errors.mockClear();
  jest.useFakeTimers();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function openSlides() {
  const app = await renderApp(<EnterBodyMeasurementsSlidesScreen />, { screen: 'enterBodyMeasurementsSlidesScreen' });
  const next = async () => {
    fireEvent.press(app.getByRole('button', { name: 'Next', disabled: false }));
    await pass(1000);
  };
  const give = async (inches: string) => {
    fireEvent.changeText(app.getByLabelText('IN'), inches);
    await next();
  };
  return { ...app, next, give };
}

test('who leaves the slides early keeps what they gave', async () => {
  const app = await openSlides();
  await app.next(); // the height is filled in already
  await app.give('14');
  await app.give('');
  app.unmount();
  await pass(0);
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ body_measurements: { height: 170, neck: 35 } }]);
});

test('measurements that couldn’t be saved on leaving are sent again', async () => {
  const app = await openSlides();
  await app.next();
  await app.give('14');
  app.backend.replies['PATCH profiles/me'] = 500;
  app.unmount();
  await pass(0);
  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await pass(5000);
  const measured = { body_measurements: { height: 170, neck: 35 } };
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([measured, measured]);
});

test('measurements entered before another user signed in aren’t saved for that user', async () => {
  const app = await openSlides();
  await app.next();
  await app.give('14');
  await act(async () => setCredentials({ userId: 'bob' }));
  app.unmount();
  await pass(0);
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});

test('measurements that could not be saved stay, and the next try leads on', async () => {
  const app = await openSlides();
  app.backend.replies['PATCH profiles/me'] = 500;
  await app.next();
  for (let i = 0; i < 9; i++) await app.give('20');
  expect(errors).toHaveBeenCalledTimes(1);
  expect(app.openScreen()?.name).toBe('enterBodyMeasurementsSlidesScreen');

  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await app.next();
  expect(app.openScreen()?.name).toBe('bodyMeasurementsScreen');
  const [first, second, ...more] = app.backend.bodiesOf('PATCH profiles/me') as { body_measurements: object }[];
  expect(Object.keys(first.body_measurements)).toHaveLength(10);
  expect([second, more]).toEqual([first, []]);
});

test.each([
  ['the button saves it whole', true, { height: 170, waist: 80, neck: 33 }],
  ['who just goes back keeps it, too', false, { waist: 80 }],
])('the list keeps what was changed while the profile changes below it, and %s', async (_, isPressed, saved) => {
  const body_measurements = { height: 170, waist: 70 };
  const app = await renderApp(<BodyMeasurementsScreen route={{ key: '', name: '', params: undefined }} />, {
    account: { body_measurements },
    replies: { 'PATCH profiles/me': makeAccount() },
    screen: 'bodyMeasurementsScreen',
  });
  fireEvent.press(app.getByRole('button', { name: /Waist/ }));
  const { setMeasurements } = app.openScreen()!.params as { setMeasurements: (change: BodyMeasurements) => void };
  act(() => setMeasurements({ waist: 80 }));
  act(() => navigationRef.goBack());
  const changed = makeAccount({ body_measurements: { ...body_measurements, neck: 33 } });
  await act(async () => void app.store.dispatch({ type: 'restored', state: { queryEntities: { account: changed } } }));
  if (isPressed) fireEvent.press(app.getByRole('button', { name: 'Update' }));
  await pass(0);
  app.unmount();
  await pass(0);
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ body_measurements: saved }]);
});

test('nothing can be typed while a measurement is being saved: it would be lost as the page closes', async () => {
  const params = { resource_name: 'waist', fromScreen: '' } as const;
  const app = await renderApp(<EditBodyMeasurementScreen route={{ key: '', name: '', params }} />, {
    replies: { 'PATCH profiles/me': null },
  });
  fireEvent.changeText(app.getByLabelText('IN'), '30');
  fireEvent.press(app.getByRole('button', { name: 'Save' }));
  await pass(0);
  fireEvent.changeText(app.getByLabelText('IN'), '31');
  expect(app.getByLabelText('IN').props.value).toBe('30');
});
