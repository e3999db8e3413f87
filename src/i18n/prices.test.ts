import { formatItemLocalCurrencyPrice } from './prices';

test.each([
  [49.5, 2, '$49.50'],
  [120, 3, '€120'],
  [0, 8, '£0'],
  [1_000_000, 2, '$1000000'],
  [2999, 1, '2999₽'],
  [10.256, 5, '10.26Br'],
  [7.5, 7, '7.50A$'],
  [15, 9, '15\u0421$'],
  [15, 12, '15'],
  [1.005, 2, '$1.01'],
])('%d in currency %d reads %s', (price, currency, text) => {
  expect(formatItemLocalCurrencyPrice({ local_price: price, local_price_currency_id: currency })).toBe(text);
});

test('the old price is another price of the same item', () => {
  const item = { local_price: 30, local_old_price: 45.9, local_price_currency_id: 2 };
  expect(formatItemLocalCurrencyPrice(item, true)).toBe('$45.90');
  expect(formatItemLocalCurrencyPrice({ ...item, local_old_price: null }, true)).toBe('');
});
