/** After "denied" the app may ask again. "blocked" can only be changed in the browser's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';
/** "tracking" exists on iPhones only. */
export type PermissionKind = 'camera' | 'notifications' | 'tracking';

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export async function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'tracking') return 'unavailable';
  if (kind === 'camera' && !navigator.mediaDevices) return noCamera;
  if (kind === 'notifications' && typeof Notification === 'undefined') return 'unavailable';
  const answer = await navigator.permissions.query({ name: kind as PermissionName }).catch(() => null);
  return statuses[answer?.state ?? 'prompt']; // some browsers don't tell about the camera before the user was asked
}

/**
 * For a device without a usable camera, where permission wouldn't help: the screen then says what is wrong, and offers
 * to choose a photo's file.
 */
const noCamera = 'limited';

export async function requestPermission(kind: PermissionKind): Promise<PermissionStatus> {
  try {
    if (kind === 'notifications') await Notification.requestPermission();
    if (kind === 'camera') {
      (await navigator.mediaDevices.getUserMedia({ video: true })).getTracks().forEach((track) => track.stop());
      return 'granted';
    }
  } catch (error) {
    if (kind === 'camera' && Object(error).name !== 'NotAllowedError') return noCamera;
    // refused: `checkPermission` finds out whether for good
  }
  return checkPermission(kind);
}
