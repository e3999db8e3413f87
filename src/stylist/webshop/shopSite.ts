import { isWebPage } from '@/general/isWebPage';

/** Second parts of a country's domains, as in "co.uk". */
const secondParts = ['ac', 'co', 'com', 'edu', 'gov', 'net', 'org'];

/**
 * The name of a site, without the country and the subdomain: "zara" for www.zara.com and m.zara.co.uk. Undefined for
 * anything that isn't a web page.
 */
export function siteOf(url: string): string | undefined {
  if (!isWebPage(url) || !URL.canParse(url)) return undefined;
  const { hostname } = new URL(url);
  const parts = hostname.split('.');
  if (parts.length === 1 || /^[\d.]+$|^\[/.test(hostname)) return hostname; // this computer, or an IP address
  const [second, last] = parts.slice(-2);
  const isInTwoParts = parts.length > 2 && last.length === 2 && secondParts.includes(second);
  return isInTwoParts ? parts.at(-3) : second;
}

/** Whether a page belongs to the shop whose site begins at `home`. */
export const isOfShop = (home: string, url: string) => siteOf(url) !== undefined && siteOf(url) === siteOf(home);

/** Whether this is Zara's first page for a country. It has nothing to check, and breaks when a script changes it. */
export const isBareHome = (url: string) => /^https:\/\/www\.zara\.com\/[a-z]{2}\/([a-z]{2}\/)?$/.test(url);
