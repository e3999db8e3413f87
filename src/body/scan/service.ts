import { joinUrl, limited, sendRequest } from '@/api/httpClient';
import { sleep } from '@/general/retries';
import { settings } from '@/settings';
import type { Person } from './person';

/** The measured person, or the service's error message, which may be empty. */
export type ScanResult = { person: Person } | { error: string };

type NewPerson = { gender: 'female'; height: number | null; weight: number; front_image: string; side_image: string };

const address = (path: string) => joinUrl(settings.bodyScanUrl, `api/v2/persons/${path}`);
const headers = { Authorization: `APIKey ${settings.bodyScanKey}` };

/** Sends two photos to the service. Resolves to the address that reports its progress. Throws after any failure. */
export async function createPersonWithPhotos(person: NewPerson, signal: AbortSignal): Promise<string> {
  const url = address('?measurements_type=all');
  const { data } = await sendRequest<{ task_set_url: string }>({
    ...{ method: 'POST', url, body: person },
    ...{ headers, signal, timeout: 20_000 },
  });
  return data.task_set_url;
}

const getPersonById = (id: string, signal: AbortSignal) =>
  sendRequest<Person>({ method: 'GET', url: address(`${id}/`), headers, signal, timeout: 20_000 });

const pauseMs = 5000;
const mostQuestions = 11;
/** The limit for a single request, in milliseconds. */
const patienceMs = 10_000;

/**
 * Asks every 5 s, at most 11 times, until the service has processed the photos. Its replies contain the person's id on
 * the way. Once it is done, the address demands a key (status 401), and the person can be loaded with the measurements.
 */
export async function waitForPerson(taskUrl: string, signal: AbortSignal): Promise<ScanResult> {
  let personId: string | undefined;
  for (let asked = 0; asked < mostQuestions && !signal.aborted; asked++) {
    await sleep(pauseMs);
    const answer = await ask(taskUrl, signal);
    if (!answer) continue;
    const { reply, body } = answer;
    personId = /\/(\d+)\//.exec(reply.headers.get('location') ?? '')?.[1] ?? personId;
    const isDone = reply.ok ? body?.is_ready : reply.status === 401;
    const person = isDone && personId && (await getPersonById(personId, signal).catch(() => null));
    if (person && person.data) return { person: person.data };
    const error = reply.status === 422 ? failureOf(body) : null;
    if (error !== null) return { error };
  }
  return { error: 'timeout' };
}

/** The service's current status, or null if the request failed. */
async function ask(taskUrl: string, outer: AbortSignal) {
  const { signal, release } = limited(outer, patienceMs);
  try {
    const reply = await fetch(taskUrl, { signal });
    return { reply, body: (await reply.json().catch(() => null)) as Status | null };
  } catch {
    return null;
  } finally {
    release();
  }
}

type Status = { is_ready?: boolean; sub_tasks?: { status: string; message?: string }[] };

/** The error in the photos, or null while the service is still working. */
function failureOf(body: Status | null): string | null {
  if (!Array.isArray(body?.sub_tasks)) return '';
  return body.sub_tasks.find(({ status, message }) => status === 'FAILURE' && message)?.message ?? null;
}
