import { isWebPage } from '@/general/isWebPage';
import { parseStored } from '@/state/keyValue';

/**
 * A message from the page: the user wants a picture checked, or the page has seen that a result is there. A picture's
 * id is what the page sends besides its address: the name of its file, and the page of the product that it shows.
 */
export type PageMessage = { wish: 'check'; imageUrl: string; imageId: string } | { wish: 'redraw' };

/** Parses a message from the page. Since the page isn't ours, anything but the two expected messages returns null. */
export function readMessage(data: string): PageMessage | null {
  const text = parseStored<unknown>(data);
  if (typeof text !== 'string') return null;
  if (text.startsWith('Inject script: ')) return { wish: 'redraw' };
  const [, told] = text.split(/^Suits me image URL: /);
  const [imageUrl, ...names] = told?.split('?????') ?? [];
  return isWebPage(imageUrl) ? { wish: 'check', imageUrl, imageId: names.join('?????') } : null;
}
