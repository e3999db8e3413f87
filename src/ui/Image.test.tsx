import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from './Image.web';

const page = new EventTarget();
globalThis.addEventListener = page.addEventListener.bind(page);
globalThis.removeEventListener = page.removeEventListener.bind(page);

const picture = () => screen.UNSAFE_queryByType('img' as never);

test('in a browser, a picture that failed once is asked for anew when it has its turn again', () => {
  render(<Image source="skirt.png" />);
  fireEvent(picture()!, 'error');
  expect(picture()).toBeNull();
  screen.rerender(<Image source="trousers.png" />);
  fireEvent(picture()!, 'load', { currentTarget: {} });
  screen.rerender(<Image source="skirt.png" />);
  expect(picture()?.props).toMatchObject({ src: 'skirt.png' });
});

test('in a browser, a picture that was asked for without a line comes with the line', () => {
  render(<Image source="skirt.png" />);
  fireEvent(picture()!, 'error');
  act(() => void page.dispatchEvent(new Event('online')));
  expect(picture()).not.toBeNull();
});

test('in a browser, each address that a picture gets is a load that starts', () => {
  const onLoadStart = jest.fn();
  render(<Image source={null} onLoadStart={onLoadStart} />);
  expect(onLoadStart).not.toHaveBeenCalled();
  for (const source of ['skirt.png', 'skirt.png', 'trousers.png']) {
    screen.rerender(<Image source={source} onLoadStart={onLoadStart} />);
  }
  expect(onLoadStart).toHaveBeenCalledTimes(2);
});
