// How the longest lists scroll on a slow phone. Part of `npm run bench`.

/** In points per second, as after a fling. */
const speed = 3000;
/**
 * Each list is scrolled in three legs of ten seconds. The figures are those of the middle one, so that a moment in which
 * the computer did something else doesn't count.
 */
const legs = [30_000, 30_000, 30_000];

/** `road`: the buttons that lead to the list, each with its index among the buttons of that name. */
export const lists = [
  {
    name: "the shop's 1,000 garments",
    request: /\/api\/v2\/clothing_items\?/,
    count: 1000,
    numbered: (item, id) => ({ ...item, clothing_item_id: id }),
    tab: 'My shop',
    road: [
      ['View all', 1],
      ['All', 0],
    ],
  },
  {
    name: "the closet's 5,000",
    request: /\/api\/user_clothing_items\?/,
    count: 5000,
    numbered: (shot, id) => ({ ...shot, image_id: id, item: { ...shot.item, image_id: id } }),
    tab: 'Closet',
    road: [['View all', 1]],
  },
];

/** Fills a list up to `count`. The backend has fewer things, so they are repeated under new ids. */
async function fill(page, { request, count, numbered }) {
  await page.route(request, async (route) => {
    const response = await route.fetch({
      url: route
        .request()
        .url()
        .replace(/limit=\d+/, 'limit=200'),
    });
    const { items } = await response.json();
    const many = Array.from({ length: items.length && count }, (_, n) => numbered(items[n % items.length], n + 1));
    await route.fulfill({ response, json: { items: many, total_count: many.length } });
  });
}

/** Runs in the page. Scrolls down the list. Returns how long frames took, and how often no garment was visible. */
async function runDown({ speed, most }) {
  const nextFrame = () => new Promise(requestAnimationFrame);
  const long = [...document.querySelectorAll('div')].filter(
    (each) => each.scrollHeight > 20 * each.clientHeight && /auto|scroll/.test(getComputedStyle(each).overflowY),
  );
  const list = long.find((each) => each.getBoundingClientRect().width > 0);
  const isBlank = () => [200, 350, 500, 650].every((y) => !document.elementFromPoint(100, y)?.closest('[role=button]'));
  const from = list.scrollTop;
  const end = Math.min(from + most, list.scrollHeight - list.clientHeight);
  const frames = [];
  let [blank, looks] = [0, 0];
  let last = await nextFrame();
  for (let [start, place] = [last, from]; place < end; ) {
    list.scrollTop = place = Math.min(end, from + ((last - start) / 1000) * speed);
    const now = await nextFrame();
    frames.push(now - last);
    if (frames.length % 10 === 0 && ++looks && isBlank()) blank++; // not every frame: the check takes time
    last = now;
  }
  frames.sort((a, b) => a - b);
  return { usual: frames[Math.floor(frames.length / 2)], longest: frames.at(-1), blank: (100 * blank) / looks };
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Scrolls down a list, as a user who is signed in. */
export async function scroll(phone, url, list) {
  const page = await phone.newPage();
  const devTools = await phone.newCDPSession(page);
  const memory = async () => {
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  await page.goto(url);
  await page.getByRole('tab', { name: list.tab }).tap();
  for (const [name, place] of list.road) {
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true }).nth(place);
    await button.waitFor();
    if (name === list.road.at(-1)[0]) await fill(page, list); // not the rows on the way to it
    await button.tap();
  }
  await page.waitForTimeout(3000);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(runDown, { speed, most: 3000 }); // so that the first cells exist when measuring begins
  const before = await memory();
  const runs = [];
  for (const most of legs) runs.push(await page.evaluate(runDown, { speed, most }));
  const growth = (await memory()) - before;
  await page.close();
  const of = (figure) => median(runs.map((run) => run[figure])).toFixed(0);
  return { usual: of('usual'), longest: of('longest'), blank: of('blank'), growth: growth.toFixed(0) };
}
