import type { TouchableOpacityProps } from 'react-native';

type Press = TouchableOpacityProps['onPress'];

/** Phones press whatever has the focus with any of their keys. */
export const spaceKey = (_role: string, _press: Press): object | undefined => undefined;
