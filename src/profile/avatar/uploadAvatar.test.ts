import { fakeBackend } from 'testing/fakeBackend';
import { setCredentials, thisUser } from '@/api/credentials';
import { openOutbox } from '@/api/outbox';
import { initStore } from '@/state/store';
import { uploadAvatar } from './uploadAvatar';

jest.mock('@/device/photo', () => ({
  keepPhoto: async () => Promise.reject(new Error('No space left')),
  keptPhoto: async () => null,
  appendPhoto: async (form: FormData, field: string, uri: string) => form.append(field, uri),
}));

test('a full phone, which can keep no copy of the photo, still sends it', async () => {
  const picture = { slices_info: [] };
  const backend = fakeBackend({ 'POST profiles/me/avatar': picture });
  openOutbox(initStore().store);
  setCredentials({ accessToken: 'token', userId: 'ann' });
  expect(await uploadAvatar('file:///new.jpg', thisUser())).toEqual(picture);
  const [form] = backend.bodiesOf('POST profiles/me/avatar') as FormData[];
  expect(form.get('picture')).toBe('file:///new.jpg');
});
