import { lettering, mark } from './brand';
import { group, sheet } from './svg';

/** What phones and browsers show of the app before it runs. */

export const dark = '#181B26';
const ground = (size: number) => `<rect width="${size}" height="${size}" fill="${dark}"/>`;
const markIn = (size: number, scale: number, color = '#ffffff', dot?: string) =>
  group(`translate(${size / 2 - 3 * scale} ${size / 2 + 3 * scale}) scale(${scale})`, mark(color, dot));

export const appIcons: Record<string, () => string> = {
  'assets/icons/app/icon.png': () => sheet(1024, 1024, ground(1024), markIn(1024, 5)),
  // Android cuts its icons into various shapes: only the middle two thirds are always visible
  'assets/icons/app/android.png': () => sheet(1024, 1024, markIn(1024, 3.8)),
  'assets/icons/app/androidOneColor.png': () => sheet(1024, 1024, markIn(1024, 3.8, '#ffffff', '#ffffff')),
  'assets/icons/app/notification.png': () => sheet(96, 96, markIn(96, 0.6, '#ffffff', '#ffffff')),
  'assets/icons/app/favicon.png': () =>
    sheet(96, 96, `<rect width="96" height="96" rx="22" fill="${dark}"/>`, markIn(96, 0.52)),
  // must look like the app's own splash screen, which replaces it during the start
  'assets/icons/app/splash.png': () =>
    sheet(
      750,
      750,
      group('translate(375 329) scale(1.7)', mark('#ffffff')),
      group('translate(375 529)', lettering('Orvelle', { size: 34, weight: 0.07, space: 0.8, color: '#ffffff' })),
    ),
};
