import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import { Environment } from 'app/config/environment/Environment';
import { FeatureFlagsKeys } from 'app/config/feature-flags/FeatureFlagsKeys';
import { useFeatureToggle } from 'app/config/feature-flags/useFeatureToggle';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useSteadyInSight } from 'app/hooks/useSteadyInSight';
import {
  hasBtcSubscriptionsSelector,
  hasCoordinatedCareSubOnlyWithSubSelector,
  hasCorporateSubscriptionsSelector,
} from 'app/store/account/planSelectors';
import { useDependentInvitationMenu } from 'app/store/account/useBeneficiaryPlans';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useRecordNewRows } from './newSeal';
import type { ProfileMenuItem } from './ProfileMenuItem';
import { ProfileMenuItemsList } from './ProfileMenuItemsList';
import { visibleMenuItems } from './visibleMenuItems';

/** Undefined while the menu should wait: profile, plans and flags decide on rows between others. */
export function useProfileScreenItemsList(items = ProfileMenuItemsList): ProfileMenuItem[] | undefined {
  const [omviSurvey, areFlagsLoading] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsOmviSurvey);
  const [myBenefits] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyBenefits);
  const [myPlans] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyPlans);
  const [myChats] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyChats);
  const [inviteFriends] = useFeatureToggle(FeatureFlagsKeys.ProfilesMenuInviteFriends);
  const hasCompanyPlan = useAppSelector(hasCorporateSubscriptionsSelector);
  const hasOwnPlan = useAppSelector(hasBtcSubscriptionsSelector);
  const isInCoordinatedCare = useAppSelector(hasCoordinatedCareSubOnlyWithSubSelector);
  const { isDependentInvitationOn } = useDependentInvitationMenu();
  const { hasAccount, isMissingRequiredData } = useCompleteProfile();
  const completeProfileCta = useRemoteConfig(RemoteConfigKeys.CompleteProfileCtaEnabled, null, false);
  const isAccountKnown = useAppSelector(
    ({ account: { session, subscriptions, corporateSubscriptions } }) =>
      !session.data || Boolean(session.profile && subscriptions.data && corporateSubscriptions.data),
  );
  useRecordNewRows(items);

  const shown = visibleMenuItems(items, {
    flags: { omviSurvey, myBenefits, myPlans, myChats, inviteFriends },
    hasCompanyPlan,
    hasOwnPlan,
    isInCoordinatedCare,
    isDependentInvitationOn,
    asksToCompleteProfile:
      !completeProfileCta.loading && completeProfileCta.value && hasAccount && isMissingRequiredData,
    isProduction: Environment.isProduction(),
  });
  return useSteadyInSight(shown, isAccountKnown && !areFlagsLoading && !completeProfileCta.loading);
}
