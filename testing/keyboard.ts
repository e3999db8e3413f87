import { act, type RenderResult } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';

type Element = RenderResult['root'];

const top = 512;

/** Sets where pages end in the window. Tests have no layout, so a phone's answer is missing. */
export const layPageOut = (end: number) =>
  jest
    .mocked((View as unknown as { prototype: View }).prototype.measureInWindow)
    .mockImplementation((tell) => tell(0, 0, 375, end));

const tell = (event: string, screenY: number) =>
  act(async () => {
    const endCoordinates = { screenX: 0, screenY, width: 375, height: 300 };
    const name = `keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${event}`;
    DeviceEventEmitter.emit(name, { endCoordinates, duration: 0, easing: 'keyboard' });
    if (Platform.OS === 'ios') DeviceEventEmitter.emit(`keyboardDid${event}`, { endCoordinates });
  });

/** Opens a keyboard as on phones: it covers a window of 812 points from 512 on, and makes nothing smaller. */
export const openKeyboard = () => tell('Show', top);
export const closeKeyboard = () => tell('Hide', top + 300);

const around = ({ parent }: Element): Element[] => (parent ? [parent, ...around(parent)] : []);

/** The largest padding below a button or field, of all views around it. */
export const roomBelow = (view: Element) =>
  Math.max(...around(view).map(({ props }) => Number(StyleSheet.flatten(props.style)?.paddingBottom) || 0));
