import { inShape } from '@/general/inShape';
import { askOutside } from './outside';
import { report } from './reports';

/** How the user came to install the app. */
export type Conversion = { data?: { is_first_launch?: boolean | string } };
/** The link that opened the app this time. */
export type DeepLink = {
  deepLinkStatus?: string;
  status?: string;
  data?: {
    deep_link_value?: string;
    deep_link_sub1?: string;
    media_source?: string;
    campaign?: string;
    campaign_id?: string;
  };
};

const conversionListeners = new Set<(conversion: Conversion) => void>();
const deepLinkListeners = new Set<(link: DeepLink) => void>();
let tellId: (id: string) => void;
const id = new Promise<string>((resolve) => {
  tellId = resolve;
});

type Launch = { conversion: Conversion; deep_link: DeepLink; id: string };
const nothingKnown: Launch = { conversion: {}, deep_link: {}, id: '' };

async function askForLaunch(): Promise<Launch | undefined> {
  const answer = await askOutside<unknown>('attribution');
  return answer === undefined ? undefined : inShape(answer, nothingKnown);
}
let early: Promise<Launch | undefined> | undefined;
let known: Launch | undefined;

/** The install-attribution service. Register the listeners, then start it. */
export const attribution = {
  onConversion(listener: (conversion: Conversion) => void): () => void {
    conversionListeners.add(listener);
    return () => void conversionListeners.delete(listener);
  },
  onDeepLink(listener: (link: DeepLink) => void): () => void {
    deepLinkListeners.add(listener);
    return () => void deepLinkListeners.delete(listener);
  },
  /** Sends the request before anybody listens: the first screen waits for its answer. */
  prepare() {
    early = askForLaunch().catch(() => undefined);
    void early.then((launch) => (known = launch));
  },
  /** Whether it is already known that this launch has no link that leads to another screen. */
  leadsNowhere: () => known?.deep_link.deepLinkStatus === 'NOT_FOUND',
  async start(): Promise<void> {
    const launch = (await early) ?? (await askForLaunch());
    early = undefined; // Android can close the screens and open them again while the app runs: that is another launch
    if (!launch) throw new Error('Attribution is off');
    tellId(launch.id);
    for (const hear of conversionListeners) hear(launch.conversion);
    for (const hear of deepLinkListeners) hear(launch.deep_link);
  },
  /** Call it when the user comes back to the app: a link may have led there, such as the one in a sign-in mail. */
  async resume(): Promise<void> {
    const link = (await askForLaunch())?.deep_link;
    if (link && link.deepLinkStatus !== 'NOT_FOUND') for (const hear of deepLinkListeners) hear(link);
  },
  /** Resolves to this install's id, once the service has started. */
  id: (): Promise<string> => id,
  setUserId: (user: string | undefined) => void report('attribution', { kind: 'user', name: user }),
};
