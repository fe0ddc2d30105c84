import { I18n } from 'app/config/translations/I18n';
import type { COMING_SOON } from 'app/config/translations/scopes/COMING_SOON';
import { NavigationService } from 'app/navigation/NavigationService';
import type { ComponentType } from 'react';
import { ComingSoonFrame } from './ComingSoonFrame';
import { ComingSoonNotice } from './ComingSoonNotice';

/** The screen of a feature that is still to come. A tab has the tab bar instead of a back button. */
export function comingSoonScreen(feature: keyof typeof COMING_SOON.FEATURES, { isTab = false } = {}): ComponentType {
  return () => (
    <ComingSoonFrame
      title={I18n.t(`COMING_SOON.FEATURES.${feature}`)}
      onBack={isTab ? undefined : NavigationService.goBack}
    >
      <ComingSoonNotice />
    </ComingSoonFrame>
  );
}
