/** Phones can animate off the script thread, so that a busy app still moves smoothly. */
export const useNativeDriver: boolean = true;
