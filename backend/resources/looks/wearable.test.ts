import { startBackend } from '../../testClient';

type Item = { coordinates: [left: number, top: number, right: number, bottom: number] };
/** `place`: in its list, from 0. */
type Look = { place: number; look_style_id: number; items: Item[]; preview: { slices_info: { url: string }[] } };
const [sport, vacation] = [5, 6];

/** All outfits that the demo accounts get on that day. The names of their pictures say what is worn. */
async function outfitsOn(day: string) {
  const { world, call } = startBackend();
  world.clock.advance(Date.parse(`${day}T09:00:00Z`) - world.clock.now());
  const looks: Look[] = [];
  for (const name of ['ann', 'bob', 'gina', 'abel']) {
    const { access_token } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
    for (const filter of ['all', 'wardrobe', 'wardrobe_only']) {
      const list = () => call(`GET v3/profiles/me/looks?limit=50&look_filter=${filter}`, undefined, access_token);
      await list();
      world.clock.advance(60_000); // by then they are made
      const { items } = (await list()).body;
      looks.push(...items.map((look: Look, place: number) => ({ ...look, place })));
    }
  }
  expect(looks.length).toBeGreaterThan(100);
  return looks.map(({ preview, ...look }) => ({ ...look, worn: preview.slices_info[0].url }));
}

test.each([
  ['2027-01-15', 'for the heat', /shorts|sandal|shirt\.camp/, /coat|knitwear/],
  ['2027-07-15', 'for the cold', /coat|boots|knitwear|scarf\.wool|beanie/, /./],
])('on %s nobody wears what is %s, unless they travel', async (day, _, unwearable, suitable) => {
  const outfits = await outfitsOn(day);
  const atHome = outfits.filter(({ look_style_id }) => look_style_id !== vacation);
  expect(atHome.filter(({ worn }) => unwearable.test(worn))).toEqual([]);

  const first = atHome.filter(({ place }) => place === 0).map(({ worn }) => worn);
  expect(first).toHaveLength(outfits.filter(({ place }) => place === 0).length);
  expect(first.filter((worn) => !suitable.test(worn))).toEqual([]);

  const running = outfits.filter(({ look_style_id }) => look_style_id === sport);
  expect(running.filter(({ worn }) => !/joggers|running/.test(worn) || /blazer|coat|biker/.test(worn))).toEqual([]);

  // the app lays a button over that corner
  const corners = outfits.flatMap(({ items }) => items.filter(({ coordinates: [, , x, y] }) => x > 0.81 && y > 0.81));
  expect(corners).toEqual([]);
});
