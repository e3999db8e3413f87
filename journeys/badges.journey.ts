import type { Page } from '@playwright/test';
import { badgeScript } from '../src/stylist/webshop/badgeScript';
import { factsScript, type Results, readyScript } from '../src/stylist/webshop/pageScripts';
import { expect, test } from './harness';

const picture = '<img src="http://shop.test/a/coat.jpg?w=9" width="200" height="300">';

/** Shows a piece of a shop's page, with the badges on it. */
async function mark(page: Page, shop: string, html: string, results: Results = new Map()) {
  await page.setContent(`<body>${html.replaceAll('IMG', picture)}</body>`);
  await page.evaluate(() => {
    const said: string[] = [];
    Object.assign(window, { said, ReactNativeWebView: { postMessage: (text: string) => said.push(JSON.parse(text)) } });
  });
  await draw(page, shop, results);
}
async function draw(page: Page, shop: string, results: Results = new Map()) {
  await page.evaluate(factsScript({ windowWidth: 375, windowHeight: 812, shopSwitchKey: shop, results }));
  await page.evaluate(badgeScript(shop, 'Check Item'));
  await page.clock.runFor(1000);
}
test.beforeEach(({ page }) => page.clock.install());

const badges = (page: Page) => page.getByRole('button', { name: 'Check Item' });
const said = (page: Page, kind: string) =>
  page.evaluate((kind) => (window as unknown as { said: string[] }).said.filter((text) => text.startsWith(kind)), kind);

// the element with the id "here" should get the badge; `place` is its distance from the top, first or last, and z-index
const pages: [shop: string, html: string, place?: string][] = [
  ['elsewhere', '<div id="here"><a href="#">IMG</a></div>', '15px last'],
  ['zara', '<li id="here"><div><picture>IMG</picture></div></li>', '50px last'],
  ['zara', '<li id="here"><a><ul><li class="product-grid-media-carousel-item">IMG</li></ul></a></li>', '15px last'],
  ['zara', '<div>IMG</div>'],
  ['h2m', '<li id="here"><a class="item-link x">IMG</a></li>', '15px first 300'],
  ['h2m', '<div><figure id="here" class="pdp-secondary-image">IMG</figure></div>', '15px first 300'],
  ['h2m', '<div id="here"><p>IMG</p></div>', '15px first 300'],
  ['bananaRepublic', '<div id="here">IMG</div>', '15px first 10000'],
  ['bananaRepublic', '<div id="here" class="product-card__image-wrapper">IMG</div>', '15px first'],
  ['guess', '<div id="here"><section><div>IMG</div></section></div>', '15px first 10'],
  ['jCrew', '<div id="here"><a><b class="product-tile__image-wrapper"><i>IMG</i></b></a></div>', '15px first 10'],
  ['jCrew', '<div><p id="here">IMG</p></div>', '15px first 10'],
  [
    'urbanOutfitters',
    '<div id="here"><button><div class="c-pwa-image-viewer__img-outer">IMG</div></button></div>',
    '15px first 10',
  ],
  ['urbanOutfitters', '<div id="here"><a><div>IMG</div></a></div>', '15px first 10'],
  ['oldNavy', '<div id="here">IMG</div>', '15px first 10'],
  ['bebe', '<div><a><p class="hidden-xs">IMG</p></a></div>'],
  ['revolve', '<li id="here"><div>IMG</div></li>', '15px first 10'],
  ['bench', '<div><a id="here" class="product photo">IMG</a></div>', '15px first 10'],
  ['next', '<div id="here"><a class="other">IMG</a></div>', '15px first 10'],
  ['sorrelby', '<div id="here" class="swiper-zoom-container">IMG</div>', '60px first'],
  ['tindrelle', '<li id="here"><div class="product-item-photo">IMG</div></li>', '15px last 1'],
  ['ostrelle', '<div id="here" class="image-panel"><a><div>IMG</div></a></div>', '15px first 10'],
  ['varmonte', '<li id="here" class="slide"><div>IMG</div></li>', '15px first 10'],
];

test('a badge sits where each shop has room for it', async ({ page }) => {
  for (const [shop, html, place] of pages) {
    await mark(page, shop, html);
    const found = await badges(page).evaluateAll((all) =>
      all.map((badge) => {
        const { id, firstChild } = badge.parentElement!;
        const { top, zIndex } = (badge as HTMLElement).style;
        return `${id} ${top} ${firstChild === badge ? 'first' : 'last'} ${zIndex}`.trim();
      }),
    );
    expect([shop, html, found]).toEqual([shop, html, place ? [`here ${place}`] : []]);
  }
});

test('small pictures get no badge, and a tapped one tells the app its address, its id and its product', async ({
  page,
}) => {
  const small = '<div><img src="http://shop.test/b.jpg" width="200" height="162"></div>';
  await mark(page, 'elsewhere', `${small}<a href="http://shop.test/coat"><div>IMG</div></a>`);
  for (let times = 0; times < 2; times++) await draw(page, 'elsewhere');
  await expect(badges(page)).toHaveCount(1);
  await badges(page).click();
  expect(page.url()).toBe('about:blank');
  expect(await said(page, 'Suits')).toEqual([
    'Suits me image URL: http://shop.test/a/coat.jpg?w=9?????coat?????http://shop.test/coat',
  ]);

  expect(await said(page, 'Inject')).toEqual([]);
  await page.evaluate(readyScript);
  await page.clock.runFor(1000);
  expect(await said(page, 'Inject')).toHaveLength(1);
  const results: Results = new Map([['coat?????http://shop.test/coat', { suits: true, matchPercent: 87 }]]);
  await draw(page, 'elsewhere', results);
  await expect(badges(page)).toHaveText('87%');

  // another product with a picture of the same name
  await mark(page, 'elsewhere', '<a href="http://shop.test/cape"><div>IMG</div></a>', results);
  await expect(badges(page)).toHaveText('');
});
