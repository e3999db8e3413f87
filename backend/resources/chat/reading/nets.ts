import { join } from 'node:path';
import type { Book } from './book';
import type { Net } from './net';
import type { Topics } from './topics';

/** What was learned from the talks in backend/learning/: `npm run learn` writes it. */
export interface Learned {
  /** What a line asks for. */
  acts: Net;
  /** What its words are there for. */
  uses: Net;
  topics: Topics;
  book: Book;
}

export const file = join(__dirname, '../../../content/learned.bin');

const kinds = { Int8Array, Uint8Array, Uint16Array, Uint32Array, Float32Array };
type Numbers = InstanceType<(typeof kinds)[keyof typeof kinds]>;
const isNumbers = (value: unknown): value is Numbers => ArrayBuffer.isView(value);

/** JSON, but the long rows of numbers follow it as they lie in memory, so that reading them takes no time. */
export function pack(learned: Learned): Buffer {
  const parts: Buffer[] = [];
  const head = JSON.stringify(learned, (_, value) => {
    if (!isNumbers(value)) return value;
    const bytes = Buffer.from(value.buffer, value.byteOffset, value.byteLength);
    parts.push(bytes, Buffer.alloc(-bytes.length & 3));
    return { kind: value.constructor.name, length: value.length };
  });
  return Buffer.concat([Buffer.from(head), Buffer.alloc(4 - (Buffer.byteLength(head) & 3), '\n'), ...parts]);
}

export function unpack(data: Buffer): Learned {
  const end = data.indexOf('\n');
  let at = (end + 4) & ~3;
  return JSON.parse(data.toString('utf8', 0, end), (_, value) => {
    const Kind = kinds[value?.kind as keyof typeof kinds];
    if (!Kind) return value;
    const length = value.length * Kind.BYTES_PER_ELEMENT;
    const bytes = data.subarray(at, at + length);
    at += (length + 3) & ~3;
    return new Kind(new Uint8Array(bytes).buffer);
  });
}
