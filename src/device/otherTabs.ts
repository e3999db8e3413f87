/** A phone shows the app once. */
export const onOtherTab = (_hear: (key: string, text: string | null) => void) => {};
export const oneTabAtATime = (_name: string, work: () => unknown): unknown => work();
