import { whenUserChanges } from '@/state/sharedState';

export type Reminder = { at: Date; title: string; text: string; channel: string; deeplink: string };

const timers = new Set<ReturnType<typeof setTimeout>>();

/** A browser can't be told to show something later: the page does it while it is open. */
export async function scheduleReminder(reminder: Reminder): Promise<void> {
  timers.add(setTimeout(show, reminder.at.getTime() - Date.now(), reminder));
}

export async function cancelNotifications(): Promise<void> {
  timers.forEach(clearTimeout);
  timers.clear();
}
whenUserChanges(() => void cancelNotifications());

function show({ title, text, deeplink }: Reminder) {
  try {
    const shown = new Notification(title, { body: text, tag: deeplink }); // by its tag it shows once for all tabs
    shown.onclick = () => {
      window.focus();
      window.dispatchEvent(new CustomEvent('pushopen', { detail: { deeplink } }));
      shown.close();
    };
  } catch {
    // phones' browsers leave notifications to installed apps
  }
}
