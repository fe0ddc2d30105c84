import { ComingSoonAction } from 'app/components/coming-soon/ComingSoonAction';
import { ComingSoonFrame } from 'app/components/coming-soon/ComingSoonFrame';
import { ComingSoonNotice } from 'app/components/coming-soon/ComingSoonNotice';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useOpenDeepLink } from 'app/navigation/deep-links/useOpenDeepLink';
import { NavigationService } from 'app/navigation/NavigationService';
import { IconName } from 'mobile-ui/icons/IconName';

/** Whoever comes here may be in danger, so the public help lines stand first. */
export function SOSPlaceholder() {
  const t = useTranslation('COMING_SOON.SOS');
  const open = useOpenDeepLink();
  return (
    <ComingSoonFrame title={t('TITLE')} onBack={NavigationService.goBack}>
      <ComingSoonAction icon={IconName.LumoCall} label={t('CALL_CVV')} onPress={() => open('tel:188')} />
      <ComingSoonAction icon={IconName.LumoCall} label={t('CALL_SAMU')} onPress={() => open('tel:192')} />
      <ComingSoonNotice message={t('MESSAGE')} />
    </ComingSoonFrame>
  );
}
