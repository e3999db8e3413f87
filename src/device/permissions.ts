import type { PermissionResponse } from 'expo';

/** After "denied" the app may ask again. "blocked" can only be changed in the phone's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';
/** "tracking" is the question on iPhones whether the app may follow the user across apps. */
export type PermissionKind = 'camera' | 'notifications' | 'tracking';

const statusOf = ({ granted, canAskAgain }: PermissionResponse): PermissionStatus =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';

type Asker = { check: () => Promise<PermissionResponse>; request: () => Promise<PermissionResponse> };

/**
 * The code for each permission loads when it is first needed: the camera's and the notifications' code would slow down
 * the start.
 */
const askers: Record<PermissionKind, () => Promise<Asker>> = {
  camera: async () => {
    const { Camera } = await import('expo-camera');
    return { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync };
  },
  notifications: async () => {
    const notifications = await import('expo-notifications');
    return { check: notifications.getPermissionsAsync, request: notifications.requestPermissionsAsync };
  },
  tracking: async () => {
    const tracking = await import('expo-tracking-transparency');
    return { check: tracking.getTrackingPermissionsAsync, request: tracking.requestTrackingPermissionsAsync };
  },
};

export async function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const { check } = await askers[kind]();
  return check().then(statusOf, () => 'unavailable' as const);
}

export async function requestPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const { request } = await askers[kind]();
  return request().then(statusOf, () => 'unavailable' as const);
}
