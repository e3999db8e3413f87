import { act, fireEvent } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { isIOS } from '@/device/platform';
import { shareView } from '@/device/shareView';
import { Image } from '@/ui/Image';
import { ShareButton } from '../parts/ShareButton';

jest.mock('@/device/shareView', () => ({ shareView: jest.fn(async () => true) }));
beforeEach(() => jest.useFakeTimers());

const preview = {
  image_id: 1,
  slices_info: [{ url: 'https://pictures/looks/7.jpeg', width: 600, height: 800, title: '' }],
};

(isIOS ? test : test.skip)(
  'an outfit is shared once its picture is there, unless the user has closed the sheet',
  async () => {
    const app = await renderApp(<ShareButton lookPreview={preview} />);
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    async function openSheet() {
      fireEvent.press(app.getByRole('button', { name: 'Share' }));
      await pass(1000);
      act(() => app.UNSAFE_getAllByType(Image)[0].props.onLoad());
    }
    await openSheet();
    act(() => app.UNSAFE_getByType(Modal).props.onRequestClose());
    await pass(1000);
    expect(shareView).not.toHaveBeenCalled();
    await openSheet();
    await pass(1000);
    expect(shareView).toHaveBeenCalledTimes(1);
  },
);
