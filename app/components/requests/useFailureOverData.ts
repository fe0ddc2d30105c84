import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';

/**
 * Whether a failure leaves a screen with nothing to show. What is at hand stays in sight, and a toast tells that it
 * could not be loaded anew.
 */
export function useFailureOverData(error: unknown, hasData: boolean, text?: string): boolean {
  const whenInFront = useWhenInFront();
  const onError = useEffectEvent(() => hasData && whenInFront(() => void showFailureToast(text)));
  useEffect(() => {
    if (error) onError();
  }, [error]);
  return Boolean(error) && !hasData;
}
