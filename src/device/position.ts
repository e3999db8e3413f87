export type Position = { latitude: number; longitude: number };

/**
 * Where the phone is, after asking the user whether the app may know: null when they refuse, undefined when they don't
 * but the phone can't tell. Never fails.
 */
export async function askPosition(): Promise<Position | null | undefined> {
  const { getCurrentPositionAsync, requestForegroundPermissionsAsync } = await import('expo-location');
  const { granted } = await requestForegroundPermissionsAsync().catch(() => ({ granted: false }));
  if (!granted) return null;
  return getCurrentPositionAsync().then(
    ({ coords }) => coords,
    () => undefined,
  );
}
