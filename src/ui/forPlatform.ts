import type { TouchableProps } from './Touchable';

/** Phones take a touchable's properties as they are. */
export const forPlatform = (props: TouchableProps): TouchableProps => props;
