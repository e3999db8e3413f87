import { buttonPlaces } from './buttonPlaces';

test('the buttons of a scarf and of the boots below it lie side by side, not one over the other', () => {
  const jeans = [0.4, 0.35, 0.7, 0.95] as const;
  const scarf = [0.75, 0.3, 0.95, 0.75] as const;
  const boots = [0.74, 0.68, 0.94, 0.8] as const;
  expect(buttonPlaces([jeans, scarf, boots].map((zone) => [...zone]))).toEqual(['flex-end', 'center', 'flex-end']);
});
