import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Account } from '@/api/account';
import type { Advice } from '../texts/useLocalizedDescriptions';
import ArchetypeDescriptionScreen from './ArchetypeDescriptionScreen';
import ArchetypeResultScreen from './ArchetypeResultScreen';

const route = { key: '', name: '', params: undefined };
const openPage = (account: Partial<Account>) =>
  renderApp(<ArchetypeDescriptionScreen route={route} />, { account, screen: 'archetypeResult' });

async function openTopic(account: Partial<Account>, title: string) {
  const app = await openPage(account);
  fireEvent.press(await app.findByText(title));
  return (app.openScreen()?.params as { atd: Advice }).atd;
}

test('a topic of the advice says what it says of the user’s style type', async () => {
  expect(await openTopic({ archetype_id: 38 }, 'Fabrics')).toEqual({
    index: 3,
    title_key: 'recommendationCloth',
    title: 'Fabrics',
    description: [expect.stringContaining('silk, chiffon'), expect.stringMatching(/^\w+; \w+; \w+\.$/)],
    image: expect.stringMatching(/hardcoded\/mobile_resource\/1\/ArchetypeRecommendations\/romantic\/13.jpg$/),
    filter: { fabric_from_at: 38 },
  });
});

test('a man reads what his type’s twin reads, and nothing of skirts', async () => {
  const man = { gender: 'MALE', archetype_id: 52 } as const;
  const woman = await openTopic({ archetype_id: 39 }, 'Cut');
  expect((await openTopic(man, 'Cut')).description).toEqual(woman.description);
  const app = await openPage(man);
  await app.findByText(/Neat, bright and quick-witted/);
  expect(app.queryByText('Skirts')).toBeNull();
  app.getByText('Shirts'); // instead of blouses
});

test('the description follows a new style type', async () => {
  const app = await renderApp(<ArchetypeResultScreen route={route} />, { account: { archetype_id: 39 } });
  const text = () => app.getByTestId('archetypeDescription').props.children as string;
  await waitFor(() => expect(text()).toContain('Your style type starts'));
  const before = text();
  await act(async () => {
    app.store.dispatch({
      type: 'queryAnswered',
      key: '',
      status: 200,
      entities: { account: makeAccount({ archetype_id: 40 }) },
    });
  });
  app.getByRole('heading', { name: 'Dramatic' });
  expect(text()).not.toBe(before);
});
