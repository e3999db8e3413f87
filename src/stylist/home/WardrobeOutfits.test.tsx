import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { sleep } from '@/general/retries';
import { makeLook } from '@/looks/testData';
import { WardrobeOutfits } from './WardrobeOutfits';

const stat = {
  current_counts: { 1: 4, 2: 3 },
  target_counts: { 1: 4, 2: 3 },
  can_generate_looks: true,
  wardrobe_look_was_generated: false,
};

afterAll(() => sleep(200)); // the animation of the banner's ring lasts that long

test.each([
  ['are still being made', [makeLook({ generate_context: { state: 'PROCESSING' } })], 0],
  ['could be made of it', [], 1],
])('a full closet is said to match badly only if no outfits %s', async (_, items, count) => {
  const home = await renderApp(<WardrobeOutfits />, {
    account: { accuracy: { ...makeAccount().accuracy, personal_style: true } },
    replies: {
      'GET outside/remote_config': { wardrobe_v2: 'true' },
      'GET wardrobe_v2/stat': stat,
      'GET v4/profiles/me/looks': { items, total_count: items.length },
    },
  });
  await home.findByText(count ? 'Add more items to get outfits suggestions' : 'Add item');
  expect(home.queryAllByText('Add more items to get outfits suggestions')).toHaveLength(count);
});
