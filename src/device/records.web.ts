/** The browser's store for what local storage can't hold: pictures and keys. */
const run = <T>(mode: IDBTransactionMode, request: (store: IDBObjectStore) => IDBRequest<T>) =>
  new Promise<T>((done, fail) => {
    const open = indexedDB.open('orvelle', 1);
    open.onupgradeneeded = () => open.result.createObjectStore('records');
    open.onerror = () => fail(open.error);
    open.onsuccess = () => {
      const database = open.result;
      const transaction = database.transaction('records', mode);
      const answer = request(transaction.objectStore('records'));
      transaction.oncomplete = () => {
        database.close();
        done(answer.result);
      };
      transaction.onabort = transaction.onerror = () => {
        database.close();
        fail(transaction.error ?? answer.error);
      };
    };
  });

export const readRecord = <T>(name: string) => run<T | undefined>('readonly', (store) => store.get(name));
/** Reads several records in one go: while the app starts, each step of its own takes long. */
export async function readRecords(...names: string[]): Promise<unknown[]> {
  let answers: IDBRequest<unknown>[] = [];
  await run('readonly', (store) => {
    answers = names.map((name) => store.get(name));
    return answers[0];
  });
  return answers.map(({ result }) => result);
}
export const writeRecord = (name: string, value: unknown) => run('readwrite', (store) => store.put(value, name));
/** Writes only if there is no record of this name yet; fails otherwise. */
export const addRecord = (name: string, value: unknown) => run('readwrite', (store) => store.add(value, name));
export const deleteRecord = (name: string) => run('readwrite', (store) => store.delete(name));
const beginningWith = (start: string) => IDBKeyRange.bound(start, `${start}\uffff`);
/** The names of all records that begin with `start`, sorted. */
export const recordNames = (start: string) =>
  run('readonly', (store) => store.getAllKeys(beginningWith(start))) as Promise<string[]>;
/** Deletes all records whose names begin with `start`. */
export const deleteRecords = (start: string) => run('readwrite', (store) => store.delete(beginningWith(start)));
