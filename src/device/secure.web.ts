import { addRecord, deleteRecord, readRecord, readRecords, writeRecord } from './records.web';

/** A short secret text, encrypted with a key that the browser keeps and never reveals. */
type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

async function findKey(): Promise<CryptoKey> {
  const known = await readRecord<CryptoKey>('key');
  if (known) return known;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await addRecord('key', fresh).catch(() => {}); // another tab may have been first
  return (await readRecord<CryptoKey>('key')) ?? fresh;
}

let found: Promise<CryptoKey> | undefined;
const key = () => {
  found ??= findKey().catch((error) => {
    found = undefined;
    throw error;
  });
  return found;
};

export async function secureSet(name: string, value: string): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key(), new TextEncoder().encode(value));
  await writeRecord(`secret:${name}`, { iv, data } satisfies Sealed);
}

export async function secureGet(name: string): Promise<string | null> {
  // on a first visit there are no secrets, and opening the database would delay the first screen
  if (localStorage.length === 0) return null;
  const [sealed, opener] = (await readRecords(`secret:${name}`, 'key')) as [Sealed?, CryptoKey?];
  if (!sealed || !opener) return null;
  try {
    const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, opener, sealed.data);
    return new TextDecoder().decode(data);
  } catch {
    return null; // the key is gone: the secret counts as never stored
  }
}

export const secureDelete = async (name: string): Promise<void> => void (await deleteRecord(`secret:${name}`));
