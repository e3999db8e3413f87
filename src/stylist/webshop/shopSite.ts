import { isWebPage } from '@/general/isWebPage';

/** Where countries keep a second part of their own, as in "co.uk". */
const secondParts = ['ac', 'co', 'com', 'edu', 'gov', 'net', 'org'];

/**
 * What a site is called, whatever the country and the part of the shop: "zara" for www.zara.com and m.zara.co.uk.
 * Nothing for what is no web page.
 */
export function siteOf(url: string): string | undefined {
  if (!isWebPage(url) || !URL.canParse(url)) return undefined;
  const { hostname } = new URL(url);
  const parts = hostname.split('.');
  if (parts.length === 1 || /^[\d.]+$|^\[/.test(hostname)) return hostname; // this computer, or a bare number
  const [second, last] = parts.slice(-2);
  const isInTwoParts = parts.length > 2 && last.length === 2 && secondParts.includes(second);
  return isInTwoParts ? parts.at(-3) : second;
}

/** Whether a page belongs to the shop that begins at `home`. */
export const isOfShop = (home: string, url: string) => siteOf(url) !== undefined && siteOf(url) === siteOf(home);

/** Its first page of each country has nothing to check, and breaks when it is touched. */
export const isBareHome = (url: string) => /^https:\/\/www\.zara\.com\/[a-z]{2}\/([a-z]{2}\/)?$/.test(url);
