import { openSettings as open } from 'expo-linking';

/** Opens the phone's settings, where the user can allow what they once refused. */
export const openSettings = (): void => void open();
