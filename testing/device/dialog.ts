/** The titles of all dialogs that the app has shown in a logic test. */
export const dialogs: string[] = [];

export const showDialog = (title: string) => void dialogs.push(title);
