import { useRef } from 'react';
import { anyone, api } from '@/api/api';
import { randomUuid } from '@/device/uuid';
import { useInterval } from '@/general/timers';
import { createStorage } from '@/state/keyValue';

/** The places where the loading time of pictures is measured. */
export const ImageSource = {
  googleSearch: 'google_search_item_from_google',
  catalogSearch: 'google_search_item_from_catalog',
  catalog: 'catalog_view',
} as const;
type Source = (typeof ImageSource)[keyof typeof ImageSource];

/** For each place: how many pictures took how long, by seconds with one decimal. */
type Statistics = Record<Source, Record<string, number>>;

const storage = createStorage('imageLoadStatistics');
const empty = (): Statistics => ({
  google_search_item_from_catalog: {},
  google_search_item_from_google: {},
  catalog_view: {},
});

/** Returns load handlers for a picture that measure how long it takes to load. */
export function useLoadImageTimeCalc(source: Source) {
  const startedAt = useRef<number>(undefined);
  return {
    onLoadStart: () => {
      startedAt.current = Date.now();
    },
    onLoadEnd: () => {
      if (startedAt.current !== undefined) void count(source, Date.now() - startedAt.current);
    },
  };
}

/**
 * Sends the counts to the backend every `ms` milliseconds while the component is mounted. Each count is sent only
 * once, even if it doesn't arrive.
 */
export function useSendImageStatisticsInterval(ms: number) {
  useInterval(() => void send(), ms);
}

const count = (source: Source, ms: number) =>
  change((statistics = empty()) => {
    const seconds = String(Math.round(ms / 100) / 10);
    const counts = statistics[source] ?? {};
    return { ...statistics, [source]: { ...counts, [seconds]: (counts[seconds] ?? 0) + 1 } };
  });

async function send() {
  const data = await read().catch(() => undefined);
  if (!data) return;
  const report = { idempotency_key: randomUuid(), data };
  await api.post('/statistics/s3_upload', report, { user: anyone }).catch(() => {});
  await change((statistics) => statistics && subtract(statistics, data)); // pictures go on loading during the upload
}

let changes: Promise<void> = Promise.resolve();

/**
 * Changes the stored counts, one change after the other, so that none is lost. Deletes the key when no counts are
 * left.
 */
function change(update: (statistics?: Statistics) => Statistics | undefined): Promise<void> {
  changes = changes
    .then(async () => {
      const changed = update(await read());
      await (changed ? storage.setItem(JSON.stringify(changed)) : storage.removeItem());
    })
    .catch(() => {});
  return changes;
}

async function read(): Promise<Statistics | undefined> {
  const text = await storage.getItem();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

function subtract(statistics: Statistics, sent: Statistics): Statistics | undefined {
  const rest = empty();
  for (const source of Object.values(ImageSource)) {
    for (const [seconds, loads] of Object.entries(statistics[source] ?? {})) {
      const left = loads - (sent[source]?.[seconds] ?? 0);
      if (left > 0) rest[source][seconds] = left;
    }
  }
  return Object.values(rest).some((counts) => Object.keys(counts).length > 0) ? rest : undefined;
}
