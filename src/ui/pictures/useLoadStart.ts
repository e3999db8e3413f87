/** Phones tell by themselves when a picture starts to load. */
export function useLoadStart(_onLoadStart: (() => void) | undefined, _uri: string | undefined, _attempt: number) {}
