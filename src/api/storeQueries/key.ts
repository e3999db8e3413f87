import { withoutSecrets } from '../secrets';
import type { QueryConfig } from '../storeQueries';

/** Names a request in the store: its address and body, without the passwords, tokens and codes in it. */
export const queryKey = ({ url, body }: Pick<QueryConfig, 'url' | 'body'>) =>
  JSON.stringify({ url, body: withoutSecrets(typeof body === 'string' ? parse(body) : body) });

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined; // what can't be read can't be searched for secrets
  }
}
