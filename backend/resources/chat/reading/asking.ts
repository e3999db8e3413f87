import { plain, startsWith } from '../text/plainText';

/** How questions begin. */
export const asking = [
  ...['do', 'does', 'did', 'can', 'could', 'should', 'would', 'will', 'wont', 'is', 'are', 'isnt', 'arent', 'doesnt'],
  ...['what', 'whats', 'which', 'how', 'where', 'when', 'am i', 'have i', 'have you', 'show me'],
];

export const isQuestion = (said: string) => startsWith(plain(said), asking);
