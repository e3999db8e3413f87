import { render, screen, waitFor } from '@testing-library/react-native';
import { Icon } from './Icon';

const isDrawn = () => JSON.stringify(screen.toJSON()).includes('"RNSVGSvgView');

test("the start's icons are there at once, all others come by themselves", async () => {
  render(<Icon name="back" />);
  expect(isDrawn()).toBe(true);
  screen.rerender(<Icon name="quiz" />);
  expect(isDrawn()).toBe(false);
  await waitFor(() => expect(isDrawn()).toBe(true));
});
