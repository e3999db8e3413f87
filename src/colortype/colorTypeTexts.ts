import { strings } from '@/i18n/strings';

/** The sixteen color types. Their ids begin at 29. */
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

/** Only for color types: some style types have the same ids. */
const nameOf = (id: number | null | undefined) => names[(id ?? 0) - 29];

/** For example "Soft Summer". */
export function colortypeTitle(id: number | null | undefined): string {
  const name = nameOf(id);
  return name ? strings[name] : strings.unknownColortype2;
}

export function colortypeDescription(id: number | null | undefined): string {
  const name = nameOf(id);
  return name ? strings[`${name}Description`] : strings.unknownColortype;
}
