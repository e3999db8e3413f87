import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Modal, Text } from 'react-native';
import { inPhoneWindow, noticeTouch } from '@/device/phoneWindow';
import { loadLateParts } from './latePart';
import { type ModalDescription, ModalProvider, useModal } from './ModalProvider';
import { ModalWrapper } from './sheet/ModalWrapper';
import { UserThemeProvider } from './UserThemeProvider';

beforeAll(loadLateParts);

const Content = ({ text, modalHeight }: { text: string; modalHeight?: number }) => (
  <Text>{`${text} ${modalHeight}`}</Text>
);
const Season = () => <Text>New season</Text>;
const News = () => <Text>News</Text>;
const prompts = { updateSeason: async () => ({ default: Season }) };

const App = ({ children }: { children: ReactNode }) => (
  <NavigationContainer>
    <UserThemeProvider>{children}</UserThemeProvider>
  </NavigationContainer>
);
const Providers = ({ children }: { children: ReactNode }) => (
  <App>
    <ModalProvider prompts={prompts}>{children}</ModalProvider>
  </App>
);

let sheet: { current: ReturnType<typeof useModal> };
beforeEach(() => {
  jest.useFakeTimers();
  sheet = renderHook(useModal, { wrapper: Providers }).result;
});

const open = (description: ModalDescription) => act(() => sheet.current.setupModal(description));
const pressBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
const slideOut = () => act(() => jest.runAllTimers());

test('the sheet keeps what it shows until another content comes, and shows it again', () => {
  open({ element: <Content text="Palette" />, modalHeight: 300 });
  open({ element: <Content text="Palette" />, modalHeight: 600 });
  screen.getByText('Palette 300');

  act(() => sheet.current.setModalVisible(false));
  slideOut();
  expect(screen.queryByText('Palette 300')).toBeNull();

  act(() => sheet.current.setModalVisible(true));
  screen.getByText('Palette 300');
  open({ element: <Content text="Formula" />, modalHeight: 600 });
  screen.getByText('Formula 600');
});

test('the close button tells the caller, the back button only hides', () => {
  const onCloseButtonPress = jest.fn();
  open({ element: <Content text="Palette" />, closeButton: true, onCloseButtonPress });
  pressBack();
  expect(sheet.current.modalVisible).toBe(false);
  expect(onCloseButtonPress).not.toHaveBeenCalled();

  act(() => sheet.current.setModalVisible(true));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(sheet.current.modalVisible).toBe(false);
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);
});

test('a locked sheet is closed by its content alone', () => {
  open({ element: <Content text="Rate us" />, disableLayoutControl: true });
  pressBack();
  expect(sheet.current.modalVisible).toBe(true);
});

test('a sheet that slides out takes no second press', () => {
  const onPress = jest.fn(() => sheet.current.setModalVisible(false));
  open({ element: <Text onPress={onPress}>Take a photo</Text> });
  fireEvent.press(screen.getByText('Take a photo'));
  fireEvent.press(screen.getByText('Take a photo'));
  expect(onPress).toHaveBeenCalledTimes(1);
  slideOut();
});

test("a closed sheet waits for the phone's window over it: iPhones would close that one, and the app hang", async () => {
  open({ element: <Content text="Add an item" /> });
  let closeWindow = () => {};
  const window = inPhoneWindow(() => new Promise<void>((done) => (closeWindow = done)));
  act(() => sheet.current.setModalVisible(false)); // as when an app link opens another screen
  slideOut();
  screen.UNSAFE_getByType(Modal);
  closeWindow();
  await act(() => jest.runAllTimersAsync());
  await window;
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
});

test('a photo that is long on its way holds up no sheet: who touches the app has closed its window', () => {
  open({ element: <Content text="Add an item" /> });
  void inPhoneWindow(() => new Promise(() => {}));
  act(() => jest.advanceTimersByTime(5000));
  act(noticeTouch);
  pressBack();
  slideOut();
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
});

test('a prompt never covers a sheet that was opened while it waited, and comes later', async () => {
  sheet.current.setUpdateSeasonModalVisible(500);
  open({ element: <Content text="Palette" /> });
  await act(() => jest.advanceTimersByTimeAsync(500));
  screen.getByText('Palette undefined');

  act(() => sheet.current.setModalVisible(false));
  slideOut();
  sheet.current.setUpdateSeasonModalVisible(500);
  await act(() => jest.advanceTimersByTimeAsync(500));
  screen.getByText('New season');

  open({ element: <Content text="Palette" /> });
  act(() => sheet.current.setModalVisible(false));
  slideOut();
  sheet.current.setUpdateSeasonModalVisible(500);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(sheet.current.modalVisible).toBe(false);
});

test("a prompt never covers a feature's own sheet", async () => {
  await AsyncStorage.clear();
  const own = render(
    <ModalWrapper visible setVisible={() => {}} modal={{}}>
      <Text>Choose a photo</Text>
    </ModalWrapper>,
    { wrapper: App },
  );
  sheet.current.setUpdateSeasonModalVisible(500);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(sheet.current.modalVisible).toBe(false);
  own.unmount();
});

test('of two prompts for the same moment one shows, and the other comes another time', async () => {
  await AsyncStorage.clear();
  const news: Parameters<typeof sheet.current.promptOnce>[0] = {
    load: async () => ({ default: News }),
    storageKey: 'news',
    description: { modalType: 'share news' },
  };
  const tellBoth = () => {
    sheet.current.setUpdateSeasonModalVisible(500);
    sheet.current.promptOnce(news, 500);
    return act(() => jest.advanceTimersByTimeAsync(500));
  };
  await tellBoth();
  expect(screen.queryAllByText(/^(New season|News)$/)).toHaveLength(1);
  act(() => sheet.current.setModalVisible(false));
  slideOut();
  await tellBoth();
  screen.getByText('News');
});
