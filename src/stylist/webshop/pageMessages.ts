import { isWebPage } from '@/general/isWebPage';
import { parseStored } from '@/state/keyValue';

/**
 * The user wants a picture checked, or the page has seen that a result is there. A picture's id is what the page says of it
 * beside its address: its file's name, and the page of the product that it shows.
 */
export type PageMessage = { wish: 'check'; imageUrl: string; imageId: string } | { wish: 'redraw' };

/** Reads what a page says. It is a stranger's: anything but the two messages in their form is nothing. */
export function readMessage(data: string): PageMessage | null {
  const text = parseStored<unknown>(data);
  if (typeof text !== 'string') return null;
  if (text.startsWith('Inject script: ')) return { wish: 'redraw' };
  const [, told] = text.split(/^Suits me image URL: /);
  const [imageUrl, ...names] = told?.split('?????') ?? [];
  return isWebPage(imageUrl) ? { wish: 'check', imageUrl, imageId: names.join('?????') } : null;
}
