import type { FeatureFlagsConfig } from 'app/config/feature-flags/FeatureFlagsConfig';
import { FeatureFlagsKeys } from 'app/config/feature-flags/FeatureFlagsKeys';

/** The flags by version of the configuration. */
export const FeatureFlagsDefault: Record<string, FeatureFlagsConfig> = {
  'v1.2': {
    presets: {},
    flags: {
      [FeatureFlagsKeys.ProfileMenuItemsOmviSurvey]: { defaultValue: false },
      [FeatureFlagsKeys.ProfileMenuItemsMyPlans]: { defaultValue: false },
      [FeatureFlagsKeys.ProfileMenuItemsMyBenefits]: { defaultValue: true },
      [FeatureFlagsKeys.DashboardScreenCardsOmviCta]: { defaultValue: true },
      [FeatureFlagsKeys.PlansScreenCardsEnterpriseCode]: { defaultValue: true },
      [FeatureFlagsKeys.ProfileMenuItemsMyChats]: { defaultValue: true },
      [FeatureFlagsKeys.ProfessionalChatButton]: { defaultValue: true },
      [FeatureFlagsKeys.ProfilesMenuInviteFriends]: { defaultValue: false },
      [FeatureFlagsKeys.CheckoutCardInviteFriends]: { defaultValue: false },
    },
  },
};
