import { DevSettings } from 'react-native';

export type Asked = { screen: string; params?: object };

/** On phones, React Native's developer menu opens the gallery. */
export function onAsked(open: (asked: Asked) => void): void | (() => void) {
  if (__DEV__) DevSettings.addMenuItem('Gallery', () => open({ screen: 'gallery' }));
}
