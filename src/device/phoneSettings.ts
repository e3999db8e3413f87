import { openSettings as open } from 'expo-linking';

/** Leads to where the user can allow the app what they once refused. */
export const openSettings = (): void => void open();
