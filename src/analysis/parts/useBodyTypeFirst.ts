import { useLayoutEffect, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * For the pages before a selfie. The analysis needs the user's height and body type: without them the onboarding's
 * question takes the place of the page, which then draws nothing. Judged once, when the page opens.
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
