/** Loads the size scaling as an app start on this phone would. */
function startOn(os: 'ios' | 'android', height: number, screenHeight = height) {
  jest.resetModules();
  const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.doMock('@/device/platform', () => ({ platform: os, isIOS: os === 'ios', isAndroid: os === 'android' }));
  const window = { width: 375, height, scale: 2, fontScale: 3 };
  jest
    .spyOn(Dimensions, 'get')
    .mockImplementation((of) => (of === 'window' ? window : { ...window, height: screenHeight }));
  return {
    ...jest.requireActual<typeof import('./scale')>('./scale'),
    ...jest.requireActual<typeof import('./typography')>('./typography'),
  };
}

test.each([
  ['ios', 812, 32, 32],
  ['android', 812, 32, 32],
  ['ios', 640, 32, 25.222],
  ['android', 640, 32, 28.611],
  ['ios', 640, 14, 11.034],
  ['android', 640, 14, 12.517],
  ['ios', 900, 32, 32], // iPhones never enlarge
  ['android', 900, 32, 33.734],
] as const)('on %s, %i high, %i becomes %f', (os, height, size, expected) => {
  expect(startOn(os, height).moderateScale(size)).toBeCloseTo(expected, 3);
});

test('text styles are scaled once, letter spacing is not', () => {
  const { typography } = startOn('ios', 406);
  expect(typography.header1.normal).toMatchObject({ fontSize: 16, lineHeight: 17.5 });
  expect(typography.chip).toMatchObject({ fontSize: 6, letterSpacing: 0.005 });
});

test('a window 812 high still counts as small', () => {
  expect(startOn('ios', 812).checkIfSmallScreen()).toBe(true);
  expect(startOn('ios', 813).checkIfSmallScreen()).toBe(false);
});

test.each([
  ['android', 39, false],
  ['android', 40, true],
  ['ios', 40, false],
] as const)('%s with %i points beside the window: on-screen buttons %s', (os, points, expected) => {
  expect(startOn(os, 700, 700 + points).checkSystemNavBarExist()).toBe(expected);
});
