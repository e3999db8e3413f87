import { readPhotoLibrary } from './photoLibrary';

const mockAsk = jest.fn(async () => ({ granted: true, accessPrivileges: 'limited' }));

/** Acts like Android 14: for users who have allowed only some photos, each request opens the phone's window again. */
jest.mock('expo-media-library/legacy', () => ({
  SortBy: { creationTime: 'creationTime' },
  getPermissionsAsync: async () => ({ granted: true, accessPrivileges: 'limited' }),
  requestPermissionsAsync: () => mockAsk(),
  getAssetsAsync: async () => ({ assets: [{ uri: 'file:///coat.jpg' }], hasNextPage: true, endCursor: '1' }),
}));

test('who has allowed some photos is not asked again for each page of them', async () => {
  const { next } = await readPhotoLibrary(119);
  expect(await readPhotoLibrary(120, next)).toMatchObject({ photos: ['file:///coat.jpg'], isPartial: true });
  expect(mockAsk).not.toHaveBeenCalled();
});
