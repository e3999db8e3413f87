import { limited } from '@/api/httpClient';
import { settings } from '@/settings';

/**
 * Sends a request to one of the outside services: analytics, crash reports, attribution, remote configuration, sign-in
 * windows, iPhones' push tokens. Without an address in the settings they are off, and this resolves to undefined. No
 * caller may depend on an answer. Requests end after `patienceMs`, as Android itself would wait forever. A `body` that
 * is a string must already be JSON.
 */
export async function askOutside<Answer>(path: string, body?: object | string): Promise<Answer | undefined> {
  if (!settings.outsideUrl) return undefined;
  const text = typeof body === 'object' ? JSON.stringify(body) : body;
  const limit = limited(undefined, patienceMs);
  try {
    const reply = await fetch(`${settings.outsideUrl}/${path}`, {
      method: text ? 'POST' : 'GET',
      headers: text ? { 'Content-Type': 'application/json' } : undefined,
      body: text,
      keepalive: text !== undefined && text.length < keptAliveLength,
      signal: limit.signal,
    });
    return reply.ok ? ((await reply.json()) as Answer) : undefined;
  } finally {
    limit.release();
  }
}

const patienceMs = 10_000;

/**
 * The longest text that browsers still send after the page has closed. They refuse more than 64 KB, and a letter takes
 * up to three bytes.
 */
const keptAliveLength = 20_000;
