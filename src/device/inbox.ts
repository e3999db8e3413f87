import { startActivityAsync } from 'expo-intent-launcher';
import * as Linking from 'expo-linking';
import { strings } from '@/i18n/strings';
import { showDialog } from './dialog';
import { openUrl } from './links';
import { isAndroid } from './platform';

/** An iPhone tells only of apps whose addresses stand in app.json, under LSApplicationQueriesSchemes. */
const mailApps = [
  { text: 'Mail', url: 'message://' },
  { text: 'Gmail', url: 'googlegmail://' },
  { text: 'Outlook', url: 'ms-outlook://' },
  { text: 'Yahoo Mail', url: 'ymail://' },
];

/** Opens the user's mail app. Under `title` the user of an iPhone chooses between several. */
export async function openInbox(title: string): Promise<void> {
  if (isAndroid) return openAndroidInbox();
  const isThere = await Promise.all(mailApps.map(({ url }) => Linking.canOpenURL(url).catch(() => false)));
  const found = mailApps.filter((_, place) => isThere[place]);
  if (found.length < 2) return void openUrl(found[0]?.url ?? 'mailto:');
  showDialog(title, undefined, [
    ...found.map(({ text, url }) => ({ text, onPress: () => void openUrl(url) })),
    { text: strings.cancel, style: 'cancel' },
  ]);
}

/** Android asks by itself which one to open. An address such as "mailto:" would begin a new message. */
const openAndroidInbox = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: 0x10000000, // a task of its own: the way back leads here
  }).then(
    () => {},
    () => {}, // there is no mail app
  );
