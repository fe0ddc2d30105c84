import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useEffect, useEffectEvent } from 'react';
import { type ConditionalDisplayOptions, useConditionalDisplay } from './useConditionalDisplay';

interface ToolTipOptions extends ConditionalDisplayOptions {
  modalData: ActionAlertInfo;
}

/** Shows an alert each time its condition comes true. However the person closes the alert, it counts as displayed. */
export function useToolTipModal({ key, modalData, condition, displayOnce = false }: ToolTipOptions) {
  const { show } = useActionAlert();
  const [isVisible, markDisplayed] = useConditionalDisplay({ key, condition, displayOnce });

  const showToolTip = useEffectEvent(() => {
    const markThen = (handler?: () => void) => () => {
      markDisplayed();
      handler?.();
    };
    show({
      ...modalData,
      onPrimaryPress: markThen(modalData.onPrimaryPress),
      onSecondaryPress: markThen(modalData.onSecondaryPress),
      onOverlayPress: markThen(modalData.onOverlayPress),
      onClosePress: markThen(modalData.onClosePress),
      onDismiss: markThen(modalData.onDismiss),
    });
  });

  useEffect(() => {
    if (isVisible) showToolTip();
  }, [isVisible]);

  return [isVisible, markDisplayed] as const;
}
