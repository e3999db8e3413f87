import { useState } from 'react';
import type { RetakeData } from '@/analysis/screens';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { bodyTypeOption } from '@/body/bodyTypes';
import { deviceLocale } from '@/device/locale';
import { convertCMToInch } from '@/general/units';

/** Body type and height for a retake. They start with the profile's values, the height in the phone's unit. */
export function useRetakeData() {
  const { figure_type_id, body_measurements } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const [changes, setChanges] = useState<Partial<RetakeData>>({});
  const data: RetakeData = {
    shape: bodyTypeOption(figure_type_id, figureTypes),
    height: heightText(body_measurements.height),
    ...changes,
  };
  return { data, change: (change: Partial<RetakeData>) => setChanges({ ...changes, ...change }) };
}

function heightText(cm: number | undefined) {
  if (!cm) return '';
  return deviceLocale.metric ? String(cm) : convertCMToInch({ CMValue: cm }).ftAndInchForServer;
}
