/** Hears what another tab of the browser writes under the key. */
export function onOtherTab(key: string, hear: (text: string) => void) {
  addEventListener('storage', (event) => {
    if (event.key === key && event.newValue) hear(event.newValue);
  });
}
