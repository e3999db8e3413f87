/**
 * Lets code outside of components set the flags of NetworkProvider. Until the provider has rendered, this does
 * nothing.
 */
type Setter = (on: boolean) => void;
const setters: { poor?: Setter; slowPictures?: Setter } = {};

export const setIsPoorNetworkRef: Setter = (on) => setters.poor?.(on);
export const setIsSlowStaticRef: Setter = (on) => setters.slowPictures?.(on);

export function connectNetworkFlags(poor: Setter, slowPictures: Setter) {
  Object.assign(setters, { poor, slowPictures });
}
