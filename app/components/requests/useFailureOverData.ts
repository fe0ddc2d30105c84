import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { useEffect, useEffectEvent } from 'react';

/**
 * Whether a failure leaves a screen with nothing to show. If there is older data, it stays on screen, and a toast tells
 * that loading it again has failed.
 */
export function useFailureOverData(error: unknown, hasData: boolean, text?: string): boolean {
  const whenInFront = useWhenInFront();
  const onError = useEffectEvent(() => hasData && whenInFront(() => void showFailureToast(text)));
  useEffect(() => {
    if (error) onError();
  }, [error]);
  return Boolean(error) && !hasData;
}
