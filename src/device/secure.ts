import * as SecureStore from 'expo-secure-store';

/** Short secret texts, kept in the phone's keychain. Names may contain letters, digits, ".", "-" and "_". */
export const secureGet = (name: string): Promise<string | null> => SecureStore.getItemAsync(name);
export const secureSet = (name: string, value: string): Promise<void> => SecureStore.setItemAsync(name, value);
export const secureDelete = (name: string): Promise<void> => SecureStore.deleteItemAsync(name);
