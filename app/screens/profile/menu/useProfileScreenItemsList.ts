import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import { Environment } from 'app/config/environment/Environment';
import { FeatureFlagsKeys } from 'app/config/feature-flags/FeatureFlagsKeys';
import { useFeatureToggle } from 'app/config/feature-flags/useFeatureToggle';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import {
  arePlansAwaitedSelector,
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

/** The rows that this person sees. What depends on the profile, the plans or a flag appears once they have come. */
export function useProfileScreenItemsList(items = ProfileMenuItemsList): ProfileMenuItem[] {
  const [omviSurvey] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsOmviSurvey);
  const [myBenefits] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyBenefits);
  const [myPlans] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyPlans);
  const [myChats] = useFeatureToggle(FeatureFlagsKeys.ProfileMenuItemsMyChats);
  const [inviteFriends] = useFeatureToggle(FeatureFlagsKeys.ProfilesMenuInviteFriends);
  // Until the plans come they count as a company's: so they only add rows, and never move "Sair" up under a finger.
  const mayHaveCompanyPlan = useAppSelector(
    (state) => arePlansAwaitedSelector(state) || hasCorporateSubscriptionsSelector(state),
  );
  const hasOwnPlan = useAppSelector(hasBtcSubscriptionsSelector);
  const isInCoordinatedCare = useAppSelector(hasCoordinatedCareSubOnlyWithSubSelector);
  const { isDependentInvitationOn } = useDependentInvitationMenu();
  const { hasAccount, isMissingRequiredData } = useCompleteProfile();
  const completeProfileCta = useRemoteConfig(RemoteConfigKeys.CompleteProfileCtaEnabled, null, false);
  useRecordNewRows(items);

  return visibleMenuItems(items, {
    flags: { omviSurvey, myBenefits, myPlans, myChats, inviteFriends },
    hasCompanyPlan: mayHaveCompanyPlan,
    hasOwnPlan,
    isInCoordinatedCare,
    isDependentInvitationOn,
    asksToCompleteProfile:
      !completeProfileCta.loading && completeProfileCta.value && hasAccount && isMissingRequiredData,
    isProduction: Environment.isProduction(),
  });
}
