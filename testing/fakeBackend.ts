import { handbooks, widgetStores } from '../backend/reference/handbooks';
import { partners } from '../backend/reference/partners';

export type Sent = { request: string; body: unknown; token?: string };
/** A reply with its own status and body: `new Refusal(409, { error_code: 13 })`. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {}
}
type Answer = object | number | null;
/**
 * A reply is a record (status 200), a number (a status), a `Refusal`, or null (there is never a reply). A function
 * makes one of these from the request's body.
 */
export type Replies = Record<string, Answer | ((body: any) => Answer)>;

/** Replies that every screen needs. A test can override them. */
const usual: Replies = {
  'GET v2/handbooks': handbooks('FEMALE'),
  'GET handbooks/main_screen_partners': partners,
  'GET handbooks/widget_stores': widgetStores,
  'POST outside/events': { code: 200 },
  'GET outside/remote_config': {},
};

/**
 * Replaces the backend in a component test. It replies by "METHOD path", records all requests, and has the reference
 * data. `replies` can be changed while a test runs.
 */
export function fakeBackend(replies: Replies = {}) {
  const sent: Sent[] = [];
  const asked: { request: string; params: Record<string, string> }[] = [];
  global.fetch = async (address, { method = 'GET', headers, body, signal } = {}) => {
    const { pathname, searchParams } = new URL(String(address));
    const path = pathname.replace(/^\/(api\/)?\/*/, '').replace(/\/$/, '');
    const request = `${method} ${path}`;
    asked.push({ request, params: Object.fromEntries(searchParams) });
    const token = Object(headers)['X-Pell-Auth-Token'] as string | undefined;
    sent.push({ request, body: typeof body === 'string' ? JSON.parse(body) : body, token });
    const answers = { ...usual, ...replies };
    const given = request in answers ? answers[request] : 404;
    const reply = typeof given === 'function' ? given(sent.at(-1)?.body) : given;
    if (reply === null) {
      return new Promise((_, fail) => signal?.addEventListener('abort', () => fail(new Error('Aborted'))));
    }
    const refusal = typeof reply === 'number' ? new Refusal(reply, { error_code: 1 }) : reply;
    const { status, body: answer } = refusal instanceof Refusal ? refusal : { status: 200, body: refusal };
    const text = JSON.stringify(answer);
    return {
      ok: status < 300,
      status,
      headers: new Headers(),
      json: async () => answer,
      text: async () => text,
    } as Response;
  };
  return {
    replies,
    sent,
    /** The query parameters of all such requests. */
    paramsOf: (request: string) => asked.filter((one) => one.request === request).map(({ params }) => params),
    bodiesOf: (request: string) => sent.filter((one) => one.request === request).map(({ body }) => body),
  };
}
