import type { TouchableProps } from './Touchable';

/** Phones take a touchable's properties unchanged. */
export const forPlatform = (props: TouchableProps): TouchableProps => props;
