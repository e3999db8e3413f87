import { withoutSecrets } from '../parts/secrets';
import type { QueryConfig } from '../storeQueries';

/** Returns a request's key in the store: its address and body, without passwords, tokens and codes. */
export const queryKey = ({ url, body }: Pick<QueryConfig, 'url' | 'body'>) =>
  JSON.stringify({ url, body: withoutSecrets(typeof body === 'string' ? parse(body) : body) });

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined; // secrets can't be removed from a text that can't be read
  }
}
