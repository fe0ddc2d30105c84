import { ComingSoonAction } from 'app/components/coming-soon/ComingSoonAction';
import { ComingSoonFrame } from 'app/components/coming-soon/ComingSoonFrame';
import { ComingSoonNotice } from 'app/components/coming-soon/ComingSoonNotice';
import { useTranslation } from 'app/config/translations/useTranslation';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { NavigationService } from 'app/navigation/NavigationService';
import { IconName } from 'mobile-ui/icons/IconName';

/** Until signing in works on the spot, the way in is the welcome flow. */
export function SignInGatePlaceholder() {
  const t = useTranslation('COMING_SOON.SIGN_IN_GATE');
  return (
    <ComingSoonFrame title={t('TITLE')} onBack={() => leaveBy(NavigationService.goBack)}>
      <ComingSoonNotice message={t('MESSAGE')} />
      <ComingSoonAction
        icon={IconName.LumoSignIn}
        label={t('GO_TO_WELCOME')}
        onPress={() => leaveBy(NavigationService.resetNavigation)}
      />
    </ComingSoonFrame>
  );
}

function leaveBy(navigate: () => void) {
  EventEmitterInstance.emit(NavigationEvents.CancelAuth);
  navigate();
}
