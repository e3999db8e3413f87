import { isBareHome, isOfShop } from './shopSite';

const zara = 'https://www.zara.com/us/en/';

test.each([
  [zara, 'https://www.zara.com/us/en/shirt-p1.html', true],
  [zara, 'https://m.zara.co.uk/', true],
  [zara, 'https://zara.evil.example/', false],
  [zara, 'https://evil.example/?zara.com', false],
  [zara, 'mailto:help@zara.com', false],
  [zara, 'javascript:alert(1)//zara.com', false],
  ['https://www2.hm.com/en_us/index.html', 'https://www.hm.com/', true],
  ['http://localhost:8600/shops/zara/', 'http://localhost:8600/shops/zara/7', true],
  ['http://192.168.1.5:8600/', 'http://10.20.1.5:8600/', false],
  ['', 'https://www.zara.com/', false],
])('the shop at "%s" has the page %s: %s', (home, url, isIts) => expect(isOfShop(home, url)).toBe(isIts));

test('only the first page of a country stays untouched', () => {
  expect(['us/', 'us/en/', 'us/en/woman/', ''].map((path) => isBareHome(`https://www.zara.com/${path}`))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
