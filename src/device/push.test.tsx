import * as Notifications from 'expo-notifications';
import { pressNotification } from 'testing/phone/expo-notifications';
import { initialNotification, onNotificationOpen, pushToken } from './push';

const chat = { type: 'chat_dialogue', data: '{"message_type":0}' };
const link = 'kivapp://promocodes';

test.each([
  ["an iPhone's push", { content: { data: null }, trigger: { payload: { aps: {}, deeplink: link, data: chat } } }],
  ["Android's push", { content: { data: { deeplink: link, data: JSON.stringify(chat) } }, trigger: { type: 'push' } }],
  ["the app's own notification", { content: { data: { deeplink: link, data: chat } }, trigger: null }],
])('%s tells what it opens', async (_, request) => {
  pressNotification(request);
  expect(await initialNotification()).toMatchObject({ deeplink: link, data: chat });
});

test('a notification pressed while the app ran is not opened again when its screens are drawn anew', async () => {
  const opened = jest.fn();
  const stop = onNotificationOpen(opened);
  pressNotification({ content: { data: { deeplink: link } }, trigger: null });
  stop();
  expect(opened).toHaveBeenCalledTimes(1);
  expect(await initialNotification()).toBeNull();
});

test("the push service's token is the phone's own, or given for Apple's", async () => {
  jest.mocked(Notifications.getDevicePushTokenAsync).mockResolvedValue({ type: 'ios', data: 'A1' });
  const { isIOS } = jest.requireActual('./platform');
  global.fetch = jest.fn(async () => Response.json({ token: 'service-A1' }));
  expect(await pushToken()).toBe(isIOS ? 'service-A1' : 'A1');
  global.fetch = jest.fn(async () => new Response(null, { status: 503 }));
  expect(await pushToken()).toBe(isIOS ? '' : 'A1');
});
