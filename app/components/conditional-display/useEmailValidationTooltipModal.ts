import { createActionTracker } from 'app/analytics/createActionTracker';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useEffect } from 'react';
import type { ConditionalDisplayOptions } from './useConditionalDisplay';
import { useToolTipModal } from './useToolTipModal';

export const PERSIST_MODAL_KEY = 'EmailValidationModal';

const modal = { scope: SCOPE_TYPE.Home, subscope: SUBSCOPE_TYPE.Dashboard, item: ITEM_TYPE.Modal };
export const emailValidationModalSeenAT = createActionTracker({ ...modal, interaction: INTERACTION_TYPE.Seen });
export const emailValidationModalCloseAT = createActionTracker({ ...modal, interaction: INTERACTION_TYPE.Close });

/** Tells people that their e-mail address is verified, each time the condition turns true. */
export function useEmailValidationTooltipModal(condition: ConditionalDisplayOptions['condition']) {
  const t = useTranslation('MY_ACCOUNT.EMAIL_VALIDATION.TOOLTIP_CONFIRMATION');
  const trackClose = () => emailValidationModalCloseAT();

  const toolTip = useToolTipModal({
    key: PERSIST_MODAL_KEY,
    condition,
    modalData: {
      title: t('TITLE'),
      body: t('BODY'),
      primaryButtonText: t('BUTTON'),
      onPrimaryPress: trackClose,
      onDismiss: trackClose,
    },
  });

  const [isVisible] = toolTip;
  useEffect(() => {
    if (isVisible) emailValidationModalSeenAT({ from: FROM_TYPE.Deeplink });
  }, [isVisible]);

  return toolTip;
}
