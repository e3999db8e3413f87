/** Needed in browsers only: a phone has no tabs. */
export const onOtherTab = (_hear: (key: string, text: string | null) => void) => {};
export const oneTabAtATime = async (_name: string, work: () => unknown): Promise<void> => void (await work());
export const tabName: string = '';
export const isTabOpen = async (_name: string): Promise<boolean> => false;
