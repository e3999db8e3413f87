import { act, fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { useExampleQueries } from './exampleQueries';

const Questions = () => useExampleQueries().exampleQueries.map((query) => <Text key={query}>{query}</Text>);

function Pages() {
  const [page, setPage] = useState(1);
  return (
    <>
      <Text onPress={() => setPage(page + 1)}>Next page</Text>
      <Questions key={page} />
    </>
  );
}

test('questions that couldn’t be loaded are asked for again by the next page that offers them', async () => {
  const request = 'GET ai_chat/example_queries';
  const replies = { [request]: 500, 'GET ai_chat/sequence_starters': [] };
  const app = await renderApp(<Pages />, { replies });
  app.backend.replies[request] = ['What goes with a red coat?'];
  const turn = () => act(async () => void fireEvent.press(app.getByText('Next page')));
  await turn();
  expect(app.getByText('What goes with a red coat?')).toBeTruthy();
  await turn();
  expect(app.backend.paramsOf(request).length).toBe(2);
});
