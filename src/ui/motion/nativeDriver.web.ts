/** The browser has no second thread for animations. */
export const useNativeDriver = false;
