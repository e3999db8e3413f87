import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { persistently } from '@/general/retries';
import { basicColors } from '../colors';
import { afterStart } from '../latePart';
import type { laterIcons } from './laterIcons';
import type { IconDrawing } from './ownIcon';
import { startIcons } from './startIcons';

export type StartIconName = keyof typeof startIcons;
export type IconName = StartIconName | keyof typeof laterIcons;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
  /** Fills the outlines with their own color. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * One family of line icons on a 24 grid. An icon is decoration: the button around it carries the `aria-label`.
 * The gallery shows them all.
 */
export function Icon({ name, size = 24, color = basicColors.black1, strokeWidth = 1.75, isFilled, style }: Props) {
  const later = useLaterIcons(name in startIcons);
  const Drawing = (startIcons as Icons)[name] ?? later?.[name];
  if (!Drawing) return <View style={[{ width: size, height: size }, styles.icon, style]} />;
  const fill = isFilled ? { fill: color } : undefined;
  return (
    <Drawing size={size} color={color} strokeWidth={strokeWidth} style={[styles.icon, style]} aria-hidden {...fill} />
  );
}

type Icons = Partial<Record<IconName, IconDrawing>>;
let loaded: Icons | undefined;

/** Fetches what the start goes without. The first icon that misses it does so too. */
export const loadLaterIcons = async () => (loaded ??= (await persistently(() => import('./laterIcons'))).laterIcons);
afterStart(loadLaterIcons);

function useLaterIcons(isUnneeded: boolean) {
  const [later, setLater] = useState(() => loaded);
  const isMissing = !isUnneeded && !later;
  useEffect(() => {
    if (isMissing) loadLaterIcons().then(setLater, () => {}); // without a network the place stays empty
  }, [isMissing]);
  return later;
}

/** A long text beside it must not squeeze it. */
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
