import chat from '../../content/chat.json';
import { badRequest, notFound } from '../../general/errors';
import { verdictFor } from '../../items/score';
import type { User } from '../../users';
import type { World } from '../../world';
import { looksOf } from '../looks/look';
import { withKnown } from './acts/book';
import { withPlan } from './clothes/capsule';
import { noteOnMissing, noteOnPrices, withCaption } from './clothes/captions';
import { makeLooks } from './clothes/outfits';
import { garmentWith, pickItems, pickOwn, type Talk } from './clothes/picks';
import { type Message, messagesOf, roles, types } from './messages';
import { questionsIn } from './reading/questions';
import { replyTo } from './reply';
import {
  inDialogue,
  inWordsFor,
  type Line,
  type Spoken,
  toCatalogRequest,
  toEvent,
  toGarment,
  toMeaning,
  toStart,
} from './script';
import { garmentsIn, isPicture } from './shown';
import type { Reply } from './turn';
import { keptWish, offeredWish } from './wish/keeping';
import type { Wish } from './wish/wish';

/** What the app sends: the fields depend on the type. */
export const sentMessage = {
  message_type: 0,
  chat_instance_id: 0,
  text: '',
  user_clothing_item_id: 0,
  source: '',
  dialogue_sequence: '',
  dialogue_selected_option: '',
  dialogue_start: true,
  request_params: { matching_user_clothing_item_id: 0 as number | undefined },
};
export type Sent = typeof sentMessage;

function toShownGarment(user: User, id: number | undefined): Line[] {
  const garment = garmentWith(user, id);
  if (!garment) throw notFound('No such garment');
  const verdict = verdictFor(user, garment);
  if (!verdict) return inWordsFor(user, [{ text: ['{colors}'] }]);
  const [line, ...further] = inWordsFor(user, toGarment(verdict.match), { reason: [verdict.message_4] });
  const compatibility_info = { ...verdict, user_clothing_item_id: garment.image_id };
  return [{ ...line, context: { ...line.context, compatibility_info } }, ...further];
}

/** The answer to a message, in the order in which it is said. */
function replyToSent(user: User, sent: Partial<Sent>, before: readonly Message[]): Reply {
  const { message_type, dialogue_sequence = '', dialogue_selected_option = '', dialogue_start, source = '' } = sent;
  switch (message_type) {
    case types.image:
      return { lines: toShownGarment(user, sent.user_clothing_item_id) };
    case types.catalogRequest:
      return { lines: toCatalogRequest };
    case types.event:
      return { lines: inDialogue(dialogue_sequence, source) ?? toEvent(source) ?? toMeaning('hello') };
    case types.dialogue: {
      const lines = dialogue_start
        ? toStart(dialogue_sequence, before[0])
        : inDialogue(dialogue_sequence, dialogue_selected_option);
      return lines ? { lines } : replyTo(user, sent.text || 'Hello', before);
    }
    default:
      if (!sent.text?.trim()) throw badRequest('Say something');
      return replyTo(user, sent.text, before);
  }
}

function seenIn(user: User, messages: readonly Message[]): Pick<Talk, 'seen' | 'seenLooks'> {
  const seenLooks = new Set(messages.flatMap((message) => message.lookIds ?? []));
  const worn = looksOf(user).flatMap((look) => (seenLooks.has(look.look_id) ? look.items : []));
  const seen = new Set([
    ...messages.flatMap(({ itemIds = [] }) => itemIds),
    ...worn.map(({ clothingItemId = 0 }) => clothingItemId),
  ]);
  return { seen, seenLooks };
}

/** What the user has sent, with what it was taken for. */
const toOwn = (sent: Partial<Sent>, { garment, act, things, chosen, wish, offer }: Reply) => ({
  role: roles.user,
  type: sent.message_type ?? types.text,
  text: sent.text,
  context: sent.dialogue_sequence ? { dialogue_sequence: sent.dialogue_sequence } : undefined,
  about:
    sent.user_clothing_item_id ??
    sent.request_params?.matching_user_clothing_item_id ??
    (garment && 'image_id' in garment ? garment.image_id : undefined),
  aboutItem: garment && 'id' in garment ? garment.id : undefined,
  act,
  things,
  chosen,
  wish,
  offer,
});

/** By what the clothes for a reply are chosen. */
function talkOf(user: User, own: Message, before: readonly Message[], reply: Reply, kept: Wish): Talk {
  const { wish = kept, instead = wish, wantsOthers = wish === kept, garments, company, change } = reply;
  const { garmentIds, itemIds } = reply;
  return {
    wish: instead,
    most: reply.most ?? (wish.most === kept.most ? undefined : wish.most),
    garment: reply.garment ?? garmentsIn(user, [own, ...before])[0],
    garments,
    shown: garmentsIn(user, [{ garmentIds, itemIds }, ...before]),
    company,
    change,
    ...seenIn(user, wantsOthers ? before : []),
  };
}

/** One message of a reply, with the clothes and outfits that are chosen for it. */
function say(world: World, user: User, line: Spoken, talk: Talk, wish: Wish, before: readonly Message[]) {
  const { pick = 'style', clothing_items, looks, user_clothing_items } = line.shows ?? {};
  const turn = before.filter((earlier) => earlier.line === line.name).length;
  const made = looks ? makeLooks(world, user, pick, talk, looks) : undefined;
  const itemIds = clothing_items ? pickItems(user, pick, talk, clothing_items) : undefined;
  return {
    text:
      made?.text ??
      `${line.text[turn % line.text.length]}${noteOnPrices(itemIds, talk.wish, wish)}${pick === 'wish' ? noteOnMissing(itemIds, talk.wish) : ''}`,
    line: line.name,
    context: line.context,
    ...(itemIds && { itemIds }),
    ...(made?.lookIds && { lookIds: made.lookIds }),
    ...(user_clothing_items && { garmentIds: pickOwn(user, user_clothing_items) }),
  };
}

/** What the stylist says to one message or question, the newest first, and last the user's own. */
function respond(
  world: World,
  user: User,
  sent: Partial<Sent>,
  sentBy: Pick<Message, 'message_id' | 'instance' | 'key'>,
  before: readonly Message[],
): Message[] {
  const kept = sent.message_type === types.dialogue ? offeredWish(before) : keptWish(before);
  const planned = withPlan(world, user, replyToSent(user, sent, before));
  const [{ seen }, { seen: onShow }] = [before, before.filter(isPicture).slice(0, 1)].map((all) => seenIn(user, all));
  const reply = withKnown(withCaption(user, planned, kept, { seen, onShow }), sent.text ?? '');
  const { lines, facts, wish = kept, itemIds, lookIds, garmentIds, isSorry } = reply;
  const own: Message = { ...sentBy, ...toOwn(sent, { ...reply, wish }) };

  const sayAll = (): Partial<Message>[] => {
    const talk = talkOf(user, own, before, reply, kept);
    const [first, ...further] = inWordsFor(user, lines, facts).map((line) =>
      say(world, user, line, talk, wish, before),
    );
    const regret = isSorry ? `${chat.regret[before.length % chat.regret.length]} ` : '';
    return [{ itemIds, lookIds, garmentIds, ...first, text: regret + first.text }, ...further];
  };
  const staged = world.next<object[]>('chat')?.map((record) => ({ staged: record }));
  const said = (staged?.toReversed() ?? sayAll()).map(
    (message): Message => ({
      ...message,
      message_id: world.newId(),
      instance: own.instance,
      role: roles.assistant,
      type: types.text,
      answers: own.message_id,
    }),
  );
  return [...said.toReversed(), own];
}

/** Only the last answer ends with "shall I show you some?" */
const withoutOffer = ([newest, ...earlier]: Message[]) =>
  newest?.context?.dialogue_options && earlier.some(({ role }) => role === roles.assistant)
    ? earlier
    : [newest, ...earlier].filter(Boolean);

/** A question that isn't clear by itself belongs to the others. */
const asksBack = ({ line }: Message) => Object.values(chat.unclear).some(([text]) => text === line);

/** Keeps a message and what the stylist says to it: the newest first, the user's own last. */
export function answer(world: World, user: User, sent: Partial<Sent>, key?: string): Message[] {
  const all = messagesOf(user);
  const repeated = key && all.find((message) => message.key === key);
  if (repeated) return all.filter(({ message_id, answers }) => [message_id, answers].includes(repeated.message_id));

  const instance = Number(sent.chat_instance_id) || 0;
  const before = all.filter((message) => message.instance === instance);
  const sentBy = { message_id: world.newId(), instance, key };
  const acts = before.flatMap(({ act }) => act ?? []);
  // each question is answered as if it came alone, after the one before
  const respondTo = (questions: readonly (string | undefined)[]) =>
    questions.reduce<Message[]>((earlier, text) => {
      const answered = respond(world, user, { ...sent, text }, sentBy, [...earlier, ...before]);
      return [...answered, ...withoutOffer(earlier)];
    }, []);
  const questions = sent.message_type ? [] : questionsIn(sent.text ?? '', acts);
  const each = questions.length > 1 ? respondTo(questions) : [];
  const said = each.length && !each.some(asksBack) ? each : respondTo([sent.text]);
  const own = said.find(({ role }) => role === roles.user)!;
  const answered = [...said.filter(({ role }) => role !== roles.user), { ...own, text: sent.text }];
  all.unshift(...answered);
  return answered;
}
