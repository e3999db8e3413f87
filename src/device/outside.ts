import { settings } from '@/settings';

/**
 * The one road to the outside services: analytics, crash reports, attribution, remote configuration, sign-in windows.
 * Without an address they are off. Nothing here may hold up or break its caller.
 */
export async function askOutside<Answer>(path: string, body?: object): Promise<Answer | undefined> {
  if (!settings.outsideUrl) return undefined;
  const reply = await fetch(`${settings.outsideUrl}/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: body && { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  return reply.ok ? ((await reply.json()) as Answer) : undefined;
}

type Service =
  'productAnalytics' | 'appAnalytics' | 'crashReports' | 'attribution' | 'sessionRecording' | 'pushMessages';
export type Report = {
  kind: 'start' | 'event' | 'identify' | 'user' | 'screen' | 'message';
  name?: string;
  params?: unknown;
};
/** What a service says to a report; 200 means that it took it. */
export type Receipt = { code: number };

const refused: Receipt = { code: 0 };

/** Hands one report to a service; a dead line counts as refused. */
export const report = (service: Service, what: Report): Promise<Receipt> =>
  askOutside<Receipt>('events', { service, ...what }).then(
    (receipt) => receipt ?? refused,
    () => refused,
  );
