export type Position = { latitude: number; longitude: number };

/** The user's answer, if the app has asked in this run. */
let answer: Promise<boolean> | undefined;

/** Whether the app may know where the phone is, and the phone's own location service is on. */
export async function askForPosition(): Promise<boolean> {
  const { hasServicesEnabledAsync } = await import('expo-location');
  return (await askForPermission()) && hasServicesEnabledAsync().catch(() => true);
}

/** Asks users who haven't decided yet, but only once: closing the question counts as an answer, too. */
async function askForPermission(): Promise<boolean> {
  const location = await import('expo-location');
  const now = await location.getForegroundPermissionsAsync().catch(() => null);
  if (now && now.status !== location.PermissionStatus.UNDETERMINED) return now.granted;
  answer ??= location.requestForegroundPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );
  return answer;
}

/**
 * Resolves to where the phone is, or was last: Android often can't tell indoors. Undefined if the phone has never
 * known.
 */
export async function getPosition(): Promise<Position | undefined> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location');
  const town = { accuracy: Accuracy.Low, mayShowUserSettingsDialog: false };
  const position = await getCurrentPositionAsync(town)
    .catch(() => getLastKnownPositionAsync())
    .catch(() => null);
  return position?.coords;
}
