import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import UpdateSeasonModalContent from './UpdateSeasonModalContent';

test('a sheet that was opened while the season was being saved stays open', async () => {
  let sheet: ReturnType<typeof useModal>;
  function Page() {
    sheet = useModal();
    return null;
  }
  const app = await renderApp(<Page />, { replies: { 'PATCH profiles/me': makeAccount() } });
  act(() => sheet.setupModal({ element: <UpdateSeasonModalContent />, modalType: 'updateSeason' }));
  await act(async () => {
    fireEvent.press(app.getByRole('button', { name: /got it/i }));
    sheet.setModalVisible(false);
    sheet.setupModal({ element: <Text>Palette</Text>, modalType: 'colorPalette' });
  });
  await act(async () => {});
  expect(app.backend.bodiesOf('PATCH profiles/me')).toHaveLength(1);
  expect(sheet!.modalVisible).toBe(true);
});
