/** Loads the size scaling as an app start on this phone would. */
function startOn(os: 'ios' | 'android', height: number) {
  jest.resetModules();
  const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.doMock('@/device/platform', () => ({ platform: os, isIOS: os === 'ios', isAndroid: os === 'android' }));
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height, scale: 2, fontScale: 3 });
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
