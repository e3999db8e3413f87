import { whenUserChanges } from '@/state/sharedState';

export type Reminder = { at: Date; title: string; text: string; channel: string; deeplink: string };

const timers = new Set<ReturnType<typeof setTimeout>>();

/** A browser can't show something later by itself: the page does it, if it is still open then. */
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
    // the tag makes it show only once for all tabs
    const shown = new Notification(title, { body: text, tag: deeplink });
    shown.onclick = () => {
      window.focus();
      window.dispatchEvent(new CustomEvent('pushopen', { detail: { deeplink } }));
      shown.close();
    };
  } catch {
    // browsers on phones let only installed apps show notifications
  }
}
