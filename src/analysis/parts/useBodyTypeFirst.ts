import { useLayoutEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * For the pages before a selfie. The analysis needs the user's height and body type. If one is missing, the
 * onboarding's question about it replaces the page, which must draw nothing then. Checked once, when the page opens.
 */
export function useBodyTypeFirst(): { isReady: boolean } {
  const { body_measurements, figure_type_id } = useAccountContext();
  const { replace } = useTypedNavigation();
  const [isReady] = useState(Boolean(body_measurements.height && figure_type_id));
  useLayoutEffect(() => {
    if (!isReady) replace(ScreenNames.onboarding, { questionName: 'body_type' });
  }, [isReady, replace]);
  return { isReady };
}
