import { strings } from '@/i18n/strings';

/** The sixteen color types by their ids, from 29: four winters, summers, springs and autumns. */
const names = [
  'trueWinter',
  'deepWinter',
  'brightWinter',
  'coldWinter',
  'trueSummer',
  'softSummer',
  'lightSummer',
  'coldSummer',
  'trueSpring',
  'lightSpring',
  'warmSpring',
  'brightSpring',
  'trueAutumn',
  'warmAutumn',
  'softAutumn',
  'deepAutumn',
] as const;

/** Style types have ids of their own, some of them the same numbers. */
const nameOf = (id: number | null | undefined) => names[(id ?? 0) - 29];

/** "Soft Summer". */
export function colortypeTitle(id: number | null | undefined): string {
  const name = nameOf(id);
  return name ? strings[name] : strings.unknownColortype2;
}

export function colortypeDescription(id: number | null | undefined): string {
  const name = nameOf(id);
  return name ? strings[`${name}Description`] : strings.unknownColortype;
}
