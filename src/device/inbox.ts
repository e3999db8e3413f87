import { startActivityAsync } from 'expo-intent-launcher';
import * as Linking from 'expo-linking';
import { strings } from '@/i18n/strings';
import { showDialog } from './dialog';
import { openUrl } from './links';
import { isAndroid } from './platform';

/** iPhones tell whether an app is installed only if its address is in app.json, under LSApplicationQueriesSchemes. */
const mailApps = [
  { text: 'Mail', url: 'message://' },
  { text: 'Gmail', url: 'googlegmail://' },
  { text: 'Outlook', url: 'ms-outlook://' },
  { text: 'Yahoo Mail', url: 'ymail://' },
];

/** Opens the user's mail app. On an iPhone with several, the user chooses one in a dialog with this title. */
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

/** Android itself asks which app to open. An address such as "mailto:" would begin a new message. */
const openAndroidInbox = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: 0x10000000, // FLAG_ACTIVITY_NEW_TASK: the back button leads back to this app
  }).then(
    () => {},
    () => {}, // there is no mail app
  );
