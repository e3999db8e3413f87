/** The phone's secure store, in memory for logic tests. */
const secrets = new Map<string, string>();

export const secureGet = async (name: string) => secrets.get(name) ?? null;
export const secureSet = async (name: string, value: string) => void secrets.set(name, value);
export const secureDelete = async (name: string) => void secrets.delete(name);
