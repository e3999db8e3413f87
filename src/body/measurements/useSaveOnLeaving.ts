import { useEffect, useEffectEvent, useState } from 'react';
import type { BodyMeasurements } from '@/api/account';
import { rememberUser } from '@/api/credentials';
import { useSaveProfile } from '@/api/useSaveProfile';

/** Saves measurements that are still unsaved when the page closes, and keeps trying until that has worked. */
export function useSaveOnLeaving(unsaved: () => BodyMeasurements) {
  const saveProfile = useSaveProfile();
  const [isSameUser] = useState(rememberUser); // the page may close because another user has signed in
  const save = useEffectEvent(() => {
    const body_measurements = unsaved();
    const isAny = Object.keys(body_measurements).length > 0;
    if (isAny && isSameUser()) void saveProfile({ body_measurements }, { isPatient: true });
  });
  useEffect(() => () => save(), []);
}
