/** A phone shows the app once. */
export const onOtherTab = (_key: string, _hear: (text: string) => void) => {};
