import * as SecureStore from 'expo-secure-store';

/** Short secret texts, in the phone's keychain. Names: letters, digits, ".", "-" and "_". */
export const secureGet = (name: string): Promise<string | null> => SecureStore.getItemAsync(name);
export const secureSet = (name: string, value: string): Promise<void> => SecureStore.setItemAsync(name, value);
export const secureDelete = (name: string): Promise<void> => SecureStore.deleteItemAsync(name);
