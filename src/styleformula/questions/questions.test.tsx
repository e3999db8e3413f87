import { act, fireEvent } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import OutfitsQuestionsScreen from './OutfitsQuestionsScreen';

test.each([
  ["I don't like the colors", 'colorAnalysisInstruction', undefined],
  ["I don't like the style of clothes", 'quiz', undefined],
  ['I need an outfit for a special occasion', 'profileFilter', 'look_style_ids'],
  ["The price isn't right for me", 'profileFilter', 'price_tier_group_id'],
  ['I need outfits in a different size type (regular, plus, etc)', 'profileFilter', 'plus_size'],
  ["I don't feel that they are appropriate for my age", 'profileFilter', 'age_group_id'],
  ['Something else', 'outfitsQuestionResultScreen', undefined],
])('who says “%s” gets to %s', async (answer, name, filter) => {
  const app = await renderApp(<OutfitsQuestionsScreen />, { screen: 'outfitsQuestionScreen' });
  await act(async () => fireEvent.press(app.getByRole('button', { name: answer })));
  expect(app.openScreen()).toMatchObject(filter ? { name, params: { filter } } : { name });
  expect(await app.reports()).toContainEqual(
    expect.objectContaining({
      name: 'feedback_outfits_detailed_done',
      params: expect.objectContaining({ action: answer }),
    }),
  );
});
