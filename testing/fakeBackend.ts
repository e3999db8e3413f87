import { handbooks, widgetStores } from '../backend/reference/handbooks';
import { partners } from '../backend/reference/partners';

export type Sent = { request: string; body: unknown; token?: string };
/** An answer with a status and a body of its own: `new Refusal(409, { error_code: 13 })`. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {}
}
type Answer = object | number | null;
/**
 * An answer is a record (status 200), a number (that status), a `Refusal`, or null (none ever comes); a function makes one
 * from what was sent.
 */
export type Replies = Record<string, Answer | ((body: any) => Answer)>;

/** What every screen needs; a test overrides it where it matters. */
const usual: Replies = {
  'GET v2/handbooks': handbooks('FEMALE'),
  'GET handbooks/main_screen_partners': partners,
  'GET handbooks/widget_stores': widgetStores,
  'POST outside/events': { code: 200 },
  'GET outside/remote_config': {},
};

/**
 * Takes the place of the backend in a component test: it answers by "METHOD path", keeps what was asked, and knows the
 * reference data. `replies` may change while a test runs.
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
    /** The questions in the address, by request. */
    paramsOf: (request: string) => asked.filter((one) => one.request === request).map(({ params }) => params),
    bodiesOf: (request: string) => sent.filter((one) => one.request === request).map(({ body }) => body),
  };
}
