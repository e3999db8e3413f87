import { limited } from '@/api/httpClient';
import { settings } from '@/settings';

/**
 * The one road to the outside services: analytics, crash reports, attribution, remote configuration, sign-in
 * windows, iPhones' push tokens.
 * Without an address they are off. Nothing here may hold up or break its caller: Android itself would wait for an answer
 * without end. A body that is a text already is JSON.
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

/** Browsers let so much go out after its page has closed, and refuse more: 64 KB, in letters of up to three bytes. */
const keptAliveLength = 20_000;
