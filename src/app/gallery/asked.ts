import { DevSettings } from 'react-native';

export type Asked = { screen: string; params?: object };

/** On a phone the developer menu opens the gallery. */
export function onAsked(open: (asked: Asked) => void): void | (() => void) {
  if (__DEV__) DevSettings.addMenuItem('Gallery', () => open({ screen: 'gallery' }));
}
