/** Lets code outside any screen raise the flags of NetworkProvider. Before the provider shows, nothing happens. */
type Setter = (on: boolean) => void;
const setters: { poor?: Setter; slowPictures?: Setter } = {};

export const setIsPoorNetworkRef: Setter = (on) => setters.poor?.(on);
export const setIsSlowStaticRef: Setter = (on) => setters.slowPictures?.(on);

export function connectNetworkFlags(poor: Setter, slowPictures: Setter) {
  Object.assign(setters, { poor, slowPictures });
}
