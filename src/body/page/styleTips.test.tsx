import { act, screen } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { RecommendationsBlock } from './RecommendationsBlock';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const problems = 'GET profiles/me/figure_problems';
const tips = { figure_problems: [{ figure_problem_id: 4, title: 'Look taller' }], figure_type: null };

test('the tips follow the figure, and are gone while they can’t be loaded', async () => {
  jest.useFakeTimers();
  const app = await renderApp(<RecommendationsBlock />, { replies: { [problems]: tips } });
  const asked = () => app.backend.bodiesOf(problems).length;
  const change = (account: Parameters<typeof makeAccount>[0]) =>
    act(
      async () =>
        void app.store.dispatch({ type: 'restored', state: { queryEntities: { account: makeAccount(account) } } }),
    );

  expect(asked()).toBe(0);
  await pass(500);
  expect(asked()).toBe(1);
  expect(screen.getByRole('button', { name: /Look taller/ })).toBeVisible();
  await pass(5000);
  expect(asked()).toBe(2);

  await change({ full_name: 'Ann' });
  await pass(5000);
  expect(asked()).toBe(2);

  app.backend.replies[problems] = 500;
  await change({ figure_type_id: 2 });
  await pass(5000);
  expect(asked()).toBe(4);
  expect(screen.queryByRole('button')).toBeNull();
});
