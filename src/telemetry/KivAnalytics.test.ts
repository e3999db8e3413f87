import { setCredentials } from '@/api/credentials';
import { sendReports } from '@/device/reports';
import { sessionRecording } from '@/device/sessionRecording';
import { setAnalyticsUserProperty, setUserProps } from './analytics';
import { KivAnalytics } from './KivAnalytics';

type Sent = { service: string; kind: string; name?: string; params?: unknown };

const sent: Sent[] = [];
let code = 200;

beforeEach(() => {
  jest.useFakeTimers();
  sent.length = 0;
  code = 200;
  jest.spyOn(global, 'fetch').mockImplementation(async (_url, request) => {
    sent.push(...JSON.parse(String(request?.body)));
    return Response.json({ code });
  });
});

/** Returns what has been reported so far, without waiting for an idle moment. */
function reports() {
  void sendReports();
  return sent;
}
const paramsFor = (service: string) => reports().flatMap((one) => (one.service === service ? [one.params] : []));

test("an event reaches both services; app analytics also learns the user's state", () => {
  setUserProps({ email_verified: true });
  setUserProps({ figure_type_id: 3 });
  KivAnalytics.sendEvent('outfits_view', { from: 'home', user_properties: 'own' });
  expect(paramsFor('productAnalytics')).toEqual([{ from: 'home', user_properties: 'own' }]);
  expect(paramsFor('appAnalytics')).toEqual([
    { from: 'home', user_properties: { email_verified: true, figure_type_id: 3 } },
  ]);
});

test('what product analytics does not take is sent once more after two seconds, and no third time', async () => {
  code = 500;
  KivAnalytics.sendEvent('outfits_view');
  expect(paramsFor('productAnalytics')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1_900);
  expect(paramsFor('productAnalytics')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(paramsFor('productAnalytics')).toHaveLength(2);
});

test('a second attempt is made for a guest who gets an account, but not for a user who has left', async () => {
  code = 500;
  void setAnalyticsUserProperty('goal', 'spring');
  setCredentials({ userId: 'ann' });
  expect(paramsFor('productAnalytics')).toEqual(['spring']);
  await jest.advanceTimersByTimeAsync(60_000);
  void setAnalyticsUserProperty('goal', 'autumn');
  expect(paramsFor('productAnalytics')).toEqual(['spring', 'spring', 'autumn']);
  setCredentials({});
  await jest.advanceTimersByTimeAsync(60_000);
  expect(paramsFor('productAnalytics')).toHaveLength(3);
});

test('product analytics gets a property as it is, app analytics its JSON text', () => {
  void setAnalyticsUserProperty('course_tasks_completed', ['explore']);
  void setAnalyticsUserProperty('goal', 'spring');
  expect(paramsFor('productAnalytics')).toEqual([['explore'], 'spring']);
  expect(paramsFor('appAnalytics')).toEqual(['["explore"]', '"spring"']);
});

test('a service that fails does not keep the new user from the others', () => {
  jest.spyOn(sessionRecording, 'setUserId').mockImplementation(() => {
    throw new Error('no recording');
  });
  KivAnalytics._setUserId('u1');
  expect(reports().map(({ service, name }) => [service, name])).toEqual([
    ['attribution', 'u1'],
    ['crashReports', 'u1'],
    ['appAnalytics', 'u1'],
  ]);
});

test.each([
  ['onboarding_q3_view', { screen_class: 'onboarding', screen_name: 'q3' }],
  ['Onboarding', { screen_class: 'Onboarding', screen_name: 'Onboarding' }],
])('%s is also a screen view', (event, screen) => {
  KivAnalytics.logScreenView(event);
  expect(reports()).toContainEqual(
    expect.objectContaining({ service: 'appAnalytics', kind: 'screen', params: screen }),
  );
});

test('a slide without an event is no screen view', () => {
  KivAnalytics.logScreenView(undefined);
  expect(reports()).toEqual([]);
});
