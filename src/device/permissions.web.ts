/** "denied" may be asked again; "blocked" only the browser's settings can change. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';
/** "tracking" is iOS's alone. */
export type PermissionKind = 'camera' | 'notifications' | 'tracking';

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export async function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'tracking') return 'unavailable';
  if (kind === 'camera' && !navigator.mediaDevices) return noCamera;
  if (kind === 'notifications' && typeof Notification === 'undefined') return 'unavailable';
  const answer = await navigator.permissions.query({ name: kind as PermissionName }).catch(() => null);
  return statuses[answer?.state ?? 'prompt']; // not every browser tells of its camera before it is asked
}

/** Nothing that a user could allow: the camera's place says what is wrong, and takes a photo's file. */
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
    // refused: the check tells how
  }
  return checkPermission(kind);
}
