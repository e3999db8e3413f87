import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { setCredentials } from '@/api/credentials';
import MyInformationScreen from './MyInformationScreen';

test('a name that was changed on another phone is not changed back by looking at it', async () => {
  const app = await renderApp(<MyInformationScreen />, { account: { full_name: 'Ann' }, screen: 'myInformation' });
  const account = makeAccount({ full_name: 'Ann Winter' });
  await act(async () => void app.store.dispatch({ type: 'restored', state: { queryEntities: { account } } }));
  const field = app.getByLabelText('Name');
  expect(field.props.value).toBe('Ann Winter');
  await act(async () => app.unmount());
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});

test('a name that is being typed is saved on leaving', async () => {
  const app = await renderApp(<MyInformationScreen />, { account: { full_name: 'Ann' }, screen: 'myInformation' });
  fireEvent.changeText(app.getByLabelText('Name'), '');
  expect(app.getByLabelText('Name').props.value).toBe('');
  await act(async () => app.unmount());
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ full_name: '' }]);
});

test('a name that is being saved isn’t sent again when the user leaves the screen', async () => {
  const app = await renderApp(<MyInformationScreen />, { account: { full_name: 'Ann' }, screen: 'myInformation' });
  fireEvent.changeText(app.getByLabelText('Name'), 'Ann Winter');
  await act(async () => {
    fireEvent(app.getByLabelText('Name'), 'blur');
    app.unmount();
  });
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ full_name: 'Ann Winter' }]);
});

test('a name that was typed before another user signed in isn’t saved for that user', async () => {
  const app = await renderApp(<MyInformationScreen />, { account: { full_name: 'Ann' }, screen: 'myInformation' });
  fireEvent.changeText(app.getByLabelText('Name'), 'Ann Winter');
  await act(async () => setCredentials({ userId: 'bob' }));
  await act(async () => app.unmount());
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([]);
});
