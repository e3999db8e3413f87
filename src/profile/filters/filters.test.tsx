import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { ProfileFilters } from '@/api/account';
import type { IProfileFiltersEnum } from '@/state/enums';
import { subscribeToWardrobeLooksUpdate } from '@/state/events';
import ProfileFilterScreen from './ProfileFilterScreen';

const outfitsReload = jest.fn();
subscribeToWardrobeLooksUpdate(outfitsReload);
beforeEach(() => outfitsReload.mockClear());

async function open(filter: IProfileFiltersEnum, filters: Partial<ProfileFilters> = {}) {
  const app = await renderApp(<ProfileFilterScreen route={{ key: '', name: '', params: { filter } }} />, {
    account: { filters: { season: null, ...filters } },
    screen: 'profileFilter',
  });
  const choose = (role: 'radio' | 'checkbox', name: string) => fireEvent.press(app.getByRole(role, { name }));
  const save = () => act(async () => fireEvent.press(app.getByRole('button', { name: 'Save' })));
  return { ...app, choose, save, saved: () => app.backend.bodiesOf('PATCH profiles/me') };
}

test.each<[IProfileFiltersEnum, string, Partial<ProfileFilters>]>([
  ['price_tier_group_id', 'Luxury labels', { price_tier_group_id: 4 }],
  ['plus_size', 'Regular', { plus_size: false }],
  ['age_group_id', '65+', { age_group_id: 5 }],
  ['season', 'Auto', { season: null }],
])('%s is saved alone', async (filter, choice, filters) => {
  const app = await open(filter, { season: 'winter', plus_size: true });
  app.choose('radio', choice);
  await app.save();
  expect(app.saved()).toEqual([{ filters }]);
});

test('the last life style stays, and what a search hides stays chosen', async () => {
  const styles = await open('look_style_ids', { look_style_ids: [3] });
  styles.choose('checkbox', 'Work');
  await styles.save();
  expect(styles.saved()).toEqual([]);
  styles.unmount();

  const excluded = await open('excluded_subcategory_ids', { excluded_subcategory_ids: [7] });
  fireEvent.changeText(excluded.getByLabelText('Search'), 'jea');
  excluded.choose('checkbox', 'Jeans');
  await excluded.save();
  expect(excluded.saved()).toEqual([{ filters: { excluded_subcategory_ids: [7, 5] } }]);
});

test('only a saved filter is called saved and makes new outfits', async () => {
  const app = await open('plus_size');
  app.backend.replies['PATCH profiles/me'] = 500;
  app.choose('radio', 'Plus-size');
  await app.save();
  expect(app.queryByText(/successfully saved/)).toBeNull();
  expect(outfitsReload).not.toHaveBeenCalled();

  app.backend.replies['PATCH profiles/me'] = makeAccount();
  await app.save();
  app.getByText('Your Fit filters have been successfully saved');
  expect(outfitsReload).toHaveBeenCalledTimes(1);
});

test('while a filter is being saved no other one can be chosen: it would be lost as the page closes', async () => {
  const app = await open('season');
  app.backend.replies['PATCH profiles/me'] = null;
  app.choose('radio', 'Autumn / Winter');
  await app.save();
  app.choose('radio', 'Spring / Summer');
  app.getByRole('radio', { name: 'Autumn / Winter', checked: true });
});
