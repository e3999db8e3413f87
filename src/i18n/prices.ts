/** The fields of a catalog item that hold its price in the shop's own currency. */
type Priced = {
  local_price?: number | null;
  local_old_price?: number | null;
  local_price_currency_id?: number | null;
};

type Currency = { symbol: string; isBefore?: true };

const currencies: Record<number, Currency | undefined> = {
  1: { symbol: '₽' },
  2: { symbol: '$', isBefore: true },
  3: { symbol: '€', isBefore: true },
  4: { symbol: '₴' },
  5: { symbol: 'Br' },
  6: { symbol: '₸' },
  7: { symbol: 'A$' },
  8: { symbol: '£', isBefore: true },
  9: { symbol: '\u0421$' }, // a Cyrillic Es
};

/** Returns the price as product cards show it, the same in every language: "$49.50", "2999₽"; "" without a price. */
export function formatItemLocalCurrencyPrice(item: Priced, oldPrice = false): string {
  const price = oldPrice ? item.local_old_price : item.local_price;
  if (typeof price !== 'number') return '';
  const cents = Math.round(Number(`${price}e2`)); // shifts the point in the text: 1.005 * 100 would be 100.49999…
  const amount = (cents / 100).toFixed(2).replace('.00', '');
  const { symbol, isBefore } = currencies[item.local_price_currency_id ?? 0] ?? { symbol: '' };
  return isBefore ? symbol + amount : amount + symbol;
}
