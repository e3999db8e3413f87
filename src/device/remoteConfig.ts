import { askOutside } from './outside';

/** Fetches the remote configuration: a text for each key. Rejects if the service can't be reached. */
export async function fetchRemoteConfig(): Promise<Record<string, string>> {
  const config = await askOutside<Record<string, string>>('remote_config');
  if (!config) throw new Error('No remote configuration');
  return config;
}
