import type { CatalogItem } from './catalog';
import catalog from './catalog.json';

/** The ids of currencies, as the app knows them. */
export const dollar = 2;
export const euro = 3;
export const pound = 8;

const rates: Record<string, number> = catalog.currencies;
/** Shop 5 sells in euros, shop 7 in pounds, and a few items in rarer currencies; everything else in dollars. */
const shopCurrencies: Partial<Record<number, number>> = { 5: euro, 7: pound };
const itemCurrencies: Partial<Record<number, number>> = { 1010: 1, 1030: 4, 1050: 5, 1070: 6, 1090: 7, 1110: 9 };

/** The currency in which the item's own shop sells it. */
export const currencyOf = ({ id, partner }: CatalogItem) =>
  itemCurrencies[id] ?? shopCurrencies[partner.partner_id] ?? dollar;

export const inCurrency = (dollars: number, currency: number) => Math.round(dollars * rates[currency]);

const codes: Record<number, string> = {
  ...{ 1: 'RUB', [dollar]: 'USD', [euro]: 'EUR', 4: 'UAH', 5: 'BYN' },
  ...{ 6: 'KZT', 7: 'AUD', [pound]: 'GBP', 9: 'CAD' },
};

/** The price as text, the way shops write it: "$40". */
export const priceTag = (dollars: number, currency: number) =>
  inCurrency(dollars, currency).toLocaleString('en', {
    style: 'currency',
    currency: codes[currency],
    currencyDisplay: 'narrowSymbol',
    maximumFractionDigits: 0,
  });

/** The currency for a visitor, by the languages of their browser. */
export function currencyFor(languages = '') {
  if (/^en-(GB|IE)/i.test(languages)) return pound;
  return /^(de|fr|it|es-ES|nl|pt-PT)/i.test(languages) ? euro : dollar;
}
