import { materialOf } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatAnswers from '../../../content/chatAnswers.json';
import chatWords from '../../../content/chatWords.json';
import { type Thing, thingsIn } from '../clothes/things';
import { roles } from '../messages';
import { garmentMeant } from '../pointedAt';
import { reactions } from '../reading/likelihood';
import { surenessOf, topicOf } from '../reading/read';
import { type MeaningWithText, nameOf, toMeaning, withButtons, withOffer } from '../script';
import { mentions } from '../text/plainText';
import { readWish } from '../text/readWish';
import { garmentsKnown, thingsNamed, topicsOf } from '../topic';
import type { Reply, Turn } from '../turn';
import { describe, isEmpty, nameTraits, noWish } from '../wish/wish';
import { alike, answerFromBook, somewhatAlike } from './book';

/** Answers with a text, by what the message is about. */

interface Answer {
  text: string[];
  /** What the stylist offers to show with it, in the words of a user who asks for that. */
  show?: string;
  /** Whose buttons stand below it, by its name among the offers of content/chat.json. */
  offer?: string;
}
const answers = chatAnswers as unknown as Partial<Record<string, Partial<Record<string, Answer>>>>;

function factsFor(turn: Turn) {
  const { now, kept } = turn;
  const garment = garmentMeant(turn);
  return {
    item: garment && [nameOf(garment)],
    material: garment && materialOf(garment) ? [materialOf(garment)!] : undefined,
    price: garment && 'price' in garment ? [`${garment.price}`] : undefined,
    things: isEmpty(now.wanted) ? undefined : [describe({ ...noWish, wanted: now.wanted })],
    occasion: (now.occasion ?? kept.occasion) && [now.occasion ?? kept.occasion!],
  };
}

/** "Can I wash it?", but not "can you show me …?" */
export const whether =
  /(?:^|[,.!?] )(?:but |and |ok |so )*(?:does|do|is|are|can|could|may|should|would|will) (?!you )/i;

/** For these, there are other answers for some materials. */
const ofMaterial = ['how to wash it', 'washing temperature', 'when it gets wet'];

/** "Will the boots survive the rain?" depends on what they are made of. */
function topicByMaterial(turn: Turn, act: string, topic?: string): string | undefined {
  const { typed, text, now } = turn;
  if ((topic && !ofMaterial.includes(topic)) || now.wanted.material) return topic;
  const garment = garmentsKnown(turn)[0] ?? (mentions(text, chatWords.it) ? garmentMeant(turn) : undefined);
  const material = (garment && materialOf(garment)) ?? '';
  const closer = topicOf(`${typed} ${material}`, act);
  return material.split(' ').some((word) => word && closer?.includes(word)) ? closer : topic;
}

const ofClothes = ['care', 'fabrics', 'fit', 'fashion', 'how to wear'];

/** "How do I keep them white?" is about jeans if the talk was. */
function nameOfIt(turn: Turn, act: string): string {
  const isOfIt = ofClothes.includes(act) && mentions(turn.text, chatWords.it) && !thingsIn(turn.typed).some(isGarment);
  const it = isOfIt ? topicsOf(turn)[0]?.find(isGarment) : undefined;
  return it ? nameTraits({ kind: it.traits.kind }, '') : '';
}
const isGarment = ({ traits }: Thing) => traits.kind !== undefined;

/** "How do I wash merino?", then "and by hand?": what isn't clear by itself may be by the line before. */
function topicMeant(turn: Turn, act: string): string | undefined {
  const { typed, before } = turn;
  const last = before.find(({ role }) => role === roles.user);
  const first = topicOf(typed, act);
  // "cleaning white sneakers"
  const isOfThing = thingsIn(first ?? '').some(isGarment);
  const topic = isOfThing ? topicOf(`${typed} ${nameOfIt(turn, act)}`, act) : first;
  if (topic || last?.act !== act) return topicByMaterial(turn, act, topic);
  const ofBoth = topicOf(`${last.text} ${typed}`, act);
  const isTold = before.some(
    ({ answers: to, line }) => to === last.message_id && line === answers[act]?.[ofBoth ?? '']?.text[0],
  );
  return isTold && whether.test(typed) && answers[act]?.[furtherQuestion] ? furtherQuestion : ofBoth;
}
/** Short answers to "can I … after that?", when all that is written has just been said. */
const furtherQuestion = 'one more question';

/** "The boots: is it about what goes with them, …?" */
function askBack(turn: Turn): Reply {
  const [thing] = thingsNamed(turn);
  const { about_thing, open } = chat.unclear;
  return { lines: [{ text: thing ? about_thing : open }], facts: { thing: thing && [thing.name] }, wish: turn.kept };
}

/** Below this, most answers by topic are to another question than the one that was asked; and below that, nearly all. */
const [fairlySure, leastSure] = [0.5, 0.35];
/** Small talk needs no certain answer. */
const isAsking = (act: string) => !reactions.has(act);

/** The written answer to just that question, or else to what the line is about. Who asks something unclear is asked back. */
export function advise(turn: Turn, act = turn.act, topic?: string): Reply {
  if (topic || act === 'distress') return tell(turn, act, topic ?? topicMeant(turn, act));
  const sureness = surenessOf(turn.typed, turn);
  const written = answerFromBook(turn, sureness < fairlySure ? somewhatAlike : Math.max(alike, sureness));
  return written ?? (isAsking(act) && sureness < leastSure ? askBack(turn) : tell(turn, act, topicMeant(turn, act)));
}

function tell(turn: Turn, act: string, topic?: string): Reply {
  const topics = answers[act];
  const facts = factsFor(turn);
  // "what if I spill wine at the wedding?" tells where they go
  const kept = { ...turn.kept, occasion: turn.kept.occasion ?? turn.now.occasion };
  const isTold = ({ text }: Answer) => facts.material ?? text.some((one) => !one.includes('{material}'));
  const answer = [topics?.[topic ?? 'general'], topics?.general].find((one) => one && isTold(one));
  if (!answer) return { lines: toMeaning(act in chat.answers ? (act as MeaningWithText) : 'which kind'), wish: kept };
  const { text, show, offer: ofApp } = answer;
  if (!show) return { lines: ofApp ? withButtons(text, ofApp) : [{ text }], facts, wish: kept };
  const shown = readWish(show);
  const offer = isEmpty(shown.wanted) ? 'looks' : 'clothes';
  const wish = { ...kept, ...shown, unwanted: kept.unwanted };
  return { lines: withOffer({ text, offer }), facts, wish: kept, offer: wish };
}

/** The written answer to what the line is about, unless that's something for which the caller knows a better one. */
export function adviseUnless(turn: Turn, better: readonly string[]): Reply | undefined {
  const topic = topicOf(turn.typed, turn.act);
  return topic && !better.includes(topic) ? advise(turn) : undefined;
}
