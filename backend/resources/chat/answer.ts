import { badRequest, notFound } from '../../general/errors';
import { verdictFor } from '../../items/score';
import type { User } from '../../users';
import type { World } from '../../world';
import { looksOf } from '../looks/look';
import { followUp, isWish, openDialogue, wishesIn } from './followUp';
import { type Message, messagesOf, roles, types } from './messages';
import { garmentWith, makeLooks, pickItems, pickOwn, type Talk } from './picks';
import { phraseTopic } from './questions';
import {
  inDialogue,
  inWordsFor,
  type Line,
  type Spoken,
  toCatalogRequest,
  toColor,
  toEvent,
  toGarment,
  toQuestion,
  toStart,
  toFollowUp,
} from './script';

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

/** "Yes" takes up the stylist's last offer, unless only the app can do that. */
const lastOffer = ([newest]: readonly Message[]) =>
  newest?.context?.dialogue_options?.find((option) => !option.app_action);

function toText(user: User, { text = '', dialogue_sequence }: Partial<Sent>, before: readonly Message[]): Line[] {
  if (!text.trim()) throw badRequest('Say something');
  const offer = phraseTopic(text) === 'yes' && lastOffer(before);
  if (offer) return inDialogue(offer.dialogue_sequence, offer.option_code) ?? toQuestion(text);
  const dialogue = dialogue_sequence ?? openDialogue(before);
  const further = followUp(text, before);
  return (
    (dialogue && inDialogue(dialogue, 'typed')) ||
    toColor(user, text) ||
    (further && toFollowUp(further)) ||
    toQuestion(text, isWish(text))
  );
}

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
function linesTo(user: User, sent: Partial<Sent>, before: readonly Message[]): Line[] {
  const { message_type, dialogue_sequence = '', dialogue_selected_option = '', dialogue_start, source = '' } = sent;
  switch (message_type) {
    case types.image:
      return toShownGarment(user, sent.user_clothing_item_id);
    case types.catalogRequest:
      return toCatalogRequest;
    case types.event:
      return inDialogue(dialogue_sequence, source) ?? toEvent(source) ?? toQuestion('hello');
    case types.dialogue:
      return (
        (dialogue_start
          ? toStart(dialogue_sequence, before[0])
          : inDialogue(dialogue_sequence, dialogue_selected_option)) ?? toQuestion(sent.text ?? 'hello')
      );
    default:
      return toText(user, sent, before);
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

/** Keeps a message and what the stylist says to it: the newest first, the user's own last. */
export function answer(world: World, user: User, sent: Partial<Sent>, key?: string): Message[] {
  const all = messagesOf(user);
  const repeated = key && all.find((message) => message.key === key);
  if (repeated) return all.filter(({ message_id, answers }) => [message_id, answers].includes(repeated.message_id));

  const instance = Number(sent.chat_instance_id) || 0;
  const before = all.filter((message) => message.instance === instance);
  const lines = inWordsFor(user, linesTo(user, sent, before));
  const own: Message = {
    message_id: world.newId(),
    instance,
    role: roles.user,
    type: sent.message_type ?? types.text,
    text: sent.text,
    context: sent.dialogue_sequence ? { dialogue_sequence: sent.dialogue_sequence } : undefined,
    about: sent.user_clothing_item_id ?? sent.request_params?.matching_user_clothing_item_id,
    key,
  };
  const so = [own, ...before];
  const talk: Talk = {
    wish: wishesIn(so),
    said: sent.message_type === types.text ? sent.text : undefined,
    garment: garmentWith(user, so.find(({ about }) => about)?.about),
    ...seenIn(user, before),
  };

  const saidOf = (line: Spoken): Partial<Message> => {
    const { pick = 'style', clothing_items, looks, user_clothing_items } = line.shows ?? {};
    const turn = before.filter((earlier) => earlier.line === line.name).length;
    return {
      text: line.text[turn % line.text.length],
      line: line.name,
      context: line.context,
      itemIds: clothing_items ? pickItems(user, pick, talk, clothing_items) : undefined,
      lookIds: looks ? makeLooks(world, user, pick, talk, looks) : undefined,
      garmentIds: user_clothing_items ? pickOwn(user, user_clothing_items) : undefined,
    };
  };
  const staged = world.next<object[]>('chat')?.map((record) => ({ staged: record }));
  const said = (staged?.toReversed() ?? lines.map(saidOf)).map(
    (message): Message => ({
      ...message,
      message_id: world.newId(),
      instance,
      role: roles.assistant,
      type: types.text,
      answers: own.message_id,
    }),
  );
  const answered = [...said.toReversed(), own];
  all.unshift(...answered);
  return answered;
}
