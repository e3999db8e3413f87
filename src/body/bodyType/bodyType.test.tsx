import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { subscribeToErrors } from '@/state/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import ChangeBodyTypeScreen from './ChangeBodyTypeScreen';
import ConfirmChangeBodyTypeScreen from './ConfirmChangeBodyTypeScreen';

const route = <Params,>(params: Params) => ({ key: '', name: '', params });
const save = { name: 'Yes, save it' };

test('only another body type than the own one can be saved', async () => {
  const screen = <ChangeBodyTypeScreen route={route({ fromScreen: 'myStyle' })} />;
  const app = await renderApp(screen, { account: { figure_type_id: 1 } });
  const option = (name: string, checked: boolean) => app.getByRole('radio', { name, checked });
  const button = (disabled: boolean) => app.getByRole('button', { name: 'Save', disabled });

  option('Triangle', true);
  button(true);
  fireEvent.press(option('Rectangle', false));
  button(false);
  fireEvent.press(option('Triangle', false));
  button(true);
  fireEvent.press(option('Hourglass', false));
  fireEvent.press(button(false));
  expect(app.openScreen()).toMatchObject({
    name: 'confirmChangeBodyType',
    params: { answerState: 0, fromScreen: 'myStyle' },
  });
});

test('a failed save of the body type shows an error; the next successful one leads back', async () => {
  const errors = jest.fn();
  const subscription = subscribeToErrors(errors);
  const events = jest.spyOn(KivAnalytics, 'sendEvent');
  const app = await renderApp(
    <ConfirmChangeBodyTypeScreen route={route({ answerState: 0, fromScreen: 'myStyle' })} />,
    { replies: { 'PATCH profiles/me': 500 }, screen: 'confirmChangeBodyType' },
  );
  await act(async () => fireEvent.press(app.getByRole('button', save)));
  expect(errors).toHaveBeenCalledTimes(1);
  expect(app.openScreen()?.name).toBe('confirmChangeBodyType');
  expect(events).not.toHaveBeenCalledWith('body_analysis_bodytype_save');

  app.backend.replies['PATCH profiles/me'] = makeAccount({ figure_type_id: 4 });
  await act(async () => fireEvent.press(app.getByRole('button', save)));
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ figure_type_id: 4 }, { figure_type_id: 4 }]);
  expect(events).toHaveBeenCalledWith('body_analysis_bodytype_save');
  expect(app.openScreen()).toMatchObject({
    name: 'figureAndFit',
    params: { isElevateMode: false, fromScreen: 'myStyle' },
  });
  subscription.unsubscribe();
});

test('without reference data nothing is saved: the number of an option is no figure type', async () => {
  const screen = <ConfirmChangeBodyTypeScreen route={route({ answerState: 0, fromScreen: '' })} />;
  const app = await renderApp(screen, { replies: { 'GET v2/handbooks': { figure_types: [] } } });
  await app.findByRole('button', { ...save, disabled: true });
});
