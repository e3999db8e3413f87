/** The questions that logic tests' phone has shown. */
export const dialogs: string[] = [];

export const showDialog = (title: string) => void dialogs.push(title);
