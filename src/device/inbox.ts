import * as Linking from 'expo-linking';
import { showDialog } from './dialog';
import { openUrl } from './links';
import { isIOS } from './platform';

/** An iPhone tells only of apps whose addresses stand in app.json, under LSApplicationQueriesSchemes. */
const mailApps = [
  { text: 'Mail', url: 'message://' },
  { text: 'Gmail', url: 'googlegmail://' },
  { text: 'Outlook', url: 'ms-outlook://' },
  { text: 'Yahoo Mail', url: 'ymail://' },
];

/** Opens the user's mail app. Under `title` the user chooses between several. */
export async function openInbox(title: string): Promise<void> {
  const isThere = await Promise.all(mailApps.map(({ url }) => isIOS && Linking.canOpenURL(url).catch(() => false)));
  const found = mailApps.filter((_, place) => isThere[place]);
  if (found.length < 2) return void openUrl(found[0]?.url ?? 'mailto:');
  showDialog(
    title,
    undefined,
    found.map(({ text, url }) => ({ text, onPress: () => void openUrl(url) })),
  );
}
