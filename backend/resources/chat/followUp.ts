import chat from '../../content/chat.json';
import { type Message, roles, types } from './messages';
import { mentions, phraseTopic, understand } from './questions';
import { readWish } from './wish';

/** Texts that go on from what the stylist has just shown: "warmer, please", "in green?", "what shoes go with it?" */

/** After so many messages the talk has moved on. */
const recent = 8;
const { refine, topics } = chat;

/** The dialogue that still waits for a word of the user's. */
export const openDialogue = ([newest]: readonly Message[]) =>
  newest?.context?.dialogue_end ? undefined : newest?.context?.dialogue_sequence;

/** What the stylist showed last, or has just offered to show. */
function lastShown(before: readonly Message[]): 'looks' | 'items' | undefined {
  const isOffered = (code: string) =>
    before[0]?.context?.dialogue_options?.some((option) => option.option_code === code);
  if (isOffered('show_looks')) return 'looks';
  if (isOffered('show_items')) return 'items';
  const shown = before.slice(0, recent).find(({ itemIds = [], lookIds = [] }) => itemIds.length + lookIds.length > 0);
  return shown && (shown.lookIds?.length ? 'looks' : 'items');
}

/** "Does it go with jeans?" asks about the garment that they have just shown. */
const isAboutGarment = (text: string, before: readonly Message[]) => {
  const understood = understand(text);
  return (
    'pairing' in understood && understood.pairing === 'unseen' && before.slice(0, recent).some(({ about }) => about)
  );
};

/** Nothing but a wish: no question that has an answer of its own. */
export function isWish(text: string) {
  const understood = understand(text);
  const isUnknown = 'topic' in understood ? understood.topic === topics.at(-1)!.topic : !understood.tip;
  return isUnknown && Object.keys(readWish(text)).length > 0;
}

/** What the stylist shows in answer to such a text; undefined for any other. */
export function followUp(text: string, before: readonly Message[]): 'looks' | 'items' | 'company' | undefined {
  if (openDialogue(before)) return undefined;
  if (isAboutGarment(text, before)) return 'company';
  const shown = lastShown(before);
  if (!shown) return undefined;
  if (!refine.words.some((word) => mentions(text, word)) && !isWish(text)) return undefined;
  const wantsLooks = refine.looks_words.some((word) => mentions(text, word));
  return wantsLooks || (shown === 'looks' && !readWish(text).things) ? 'looks' : 'items';
}

/** What the user asked for last, and before that as long as it was about the same: the newest first. */
export function wishesIn(said: readonly Message[]): string[] {
  const place = said.findIndex(
    ({ role, type, text = '' }) => role === roles.user && type === types.text && !phraseTopic(text),
  );
  if (place < 0) return [];
  const { text = '' } = said[place];
  const before = said.slice(place + 1);
  return [text, ...(followUp(text, before) ? wishesIn(before) : [])];
}
