import { openScreens, startTestApp } from '@/app/testApp';

beforeEach(() => jest.useFakeTimers());

const home = 'servicesTab > services';

test.each([
  ['who has done the onboarding', {}, home],
  ["who hasn't agreed to the terms", { hasAgreed: false }, `${home} | intro`],
  ['whose height is 0', { account: { body_measurements: { height: 0 } } }, `${home} | onboarding`],
  ['without a color type', { account: { color_type_id: null } }, `${home} | onboarding`],
  ['when the backend refuses the start call', { replies: { 'POST app_start': 500 } }, home],
])('the first screen of a user %s', async (_, start, expected) => {
  await startTestApp(start as Parameters<typeof startTestApp>[0]);
  expect(openScreens()).toBe(expected);
});
