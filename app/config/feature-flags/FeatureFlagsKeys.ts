export const FeatureFlagsKeys = {
  ProfileMenuItemsOmviSurvey: 'profile.menu-items.omvi-survey',
  ProfileMenuItemsMyPlans: 'profile.menu-items.my-plans',
  ProfileMenuItemsMyBenefits: 'profile.menu-items.my-benefits',
  DashboardScreenCardsOmviCta: 'dashboard-screen.cards.omvi-cta',
  PlansScreenCardsEnterpriseCode: 'plans-screen.cards.enterprise-code',
  ProfileMenuItemsMyChats: 'profile.menu-items.my-chats',
  ProfessionalChatButton: 'professional-chat.button.open-chat',
  ProfilesMenuInviteFriends: 'profile.menu-items.invite-friends',
  CheckoutCardInviteFriends: 'checkout.card.invite-friends',
} as const;

export type FeatureFlagKey = (typeof FeatureFlagsKeys)[keyof typeof FeatureFlagsKeys];
