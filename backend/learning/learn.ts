import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { featuresOfLine, featuresOfTopic, featuresOfWord, isThing, wordsIn } from '../resources/chat/reading/features';
import { chancesIn, type Net } from '../resources/chat/reading/net';
import { file, pack } from '../resources/chat/reading/nets';
import { entriesIn, indexBook } from './book';
import { type MarkedLine, talksIn, usesIn } from './talks';
import { indexTopics } from './topics';
import { type Example, train } from './train';

/** Teaches the stylist to read, from the talks in this folder: README.md tells how. */

export const actsIn = (talks: readonly MarkedLine[][]): Example[] =>
  talks.flatMap((talk) =>
    talk.map(({ text, act }, n) => ({
      // now and then without the talk, so that a line is understood by itself, too
      features: featuresOfLine(wordsIn(text), n % 4 ? [talk[n - 1].act, talk[n - 2]?.act] : []),
      name: act,
    })),
  );

export const topicsIn = (talks: readonly MarkedLine[][]): Example[] =>
  talks
    .flat()
    .flatMap(({ text, act, topic }) =>
      topic ? { features: featuresOfTopic(wordsIn(text)), name: `${act}/${topic}` } : [],
    );

export const usesOf = (talks: readonly MarkedLine[][]): Example[] =>
  talks.flat().flatMap((line) => {
    const words = wordsIn(line.text);
    const uses = usesIn(words, line);
    return words.flatMap((_, n) =>
      isThing(words, n) ? { features: featuresOfWord(words, n, line.act), name: uses[n] } : [],
    );
  });

/** The same net with its rows in whole numbers up to 127, which take a quarter of the room. */
function small({ rows, aims, ...net }: Net): Net {
  const most = 3;
  const scale = most / 127;
  return {
    ...net,
    rows: Int8Array.from(rows, (value) => Math.max(-127, Math.min(127, Math.round(value / scale)))),
    aims: aims.map((value) => value * scale),
  };
}

const folder = (name: string) => join(__dirname, name);

/** `tested`: talks that nothing is learned from. */
function learn(tested?: string) {
  const talks = talksIn(folder('talks'));
  const singles = talksIn(folder('topics'));
  const marked = talksIn(folder('uses'));
  const learned = {
    acts: small(train(actsIn(talks), { width: 32, least: 12, left: 0.5 })),
    uses: small(train(usesOf(marked), { width: 8, least: 5, left: 0.4 })),
    topics: indexTopics(topicsIn([...talks, ...singles])),
    book: indexBook(entriesIn(folder('book'))),
  };
  writeFileSync(file, pack(learned));
  if (tested)
    console.log(
      `${tested}: ${(100 * shareRight(learned.acts, actsIn(talksIn(tested)))).toFixed(1)} % of the acts are right`,
    );
}

function shareRight(net: Net, examples: readonly Example[]) {
  const isRight = ({ features, name }: Example) => {
    const chances = chancesIn(net, features);
    return net.names[chances.indexOf(Math.max(...chances))] === name;
  };
  return examples.filter(isRight).length / examples.length;
}

learn(process.argv[2]);
