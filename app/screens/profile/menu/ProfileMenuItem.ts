import type { IconName } from 'mobile-ui/icons/IconName';
import type { ComponentType } from 'react';

export const ListDataItemKind = {
  Link: 'link',
  SpotlightLink: 'spotlight-link',
  Separator: 'separator',
} as const;

export const ListDataItemId = {
  Profile: 'profile',
  DependentInvitation: 'dependent-invitation',
  MyAccount: 'my-account',
  MySessions: 'my-sessions',
  MyBenefits: 'my-benefits',
  MyPlans: 'my-plans',
  Orlin: 'orlin',
  MyDiary: 'my-diary',
  MyJourneys: 'my-journeys',
  MyBookmarks: 'my-bookmarks',
  MyChats: 'my-chats',
  InviteFriends: 'invite-friends',
  PrivacyVelmori: 'privacy-velmori',
  TermsVelmori: 'terms-velmori',
  ProfileHelp: 'profile-help',
  Logout: 'logout',
  HelpDesk: 'helpdesk',
  Storybook: 'storybook',
  UpdateProfile: 'update-profile',
  OmviSurvey: 'omvi-survey',
  RateVelmori: 'rate-velmori',
  MyNotifications: 'my-notifications',
} as const;

export type ListDataItemId = (typeof ListDataItemId)[keyof typeof ListDataItemId];

export interface ProfileMenuLink {
  kind: typeof ListDataItemKind.Link | typeof ListDataItemKind.SpotlightLink;
  id: ListDataItemId;
  label: string;
  accessibilityLabel: string;
  icon?: IconName | ComponentType<{ color: string }>;
  /** The row carries the "new" seal for a while. */
  isNew?: boolean;
}

export type ProfileMenuItem = ProfileMenuLink | { kind: typeof ListDataItemKind.Separator };

export const isLink = (item: ProfileMenuItem): item is ProfileMenuLink => item.kind !== ListDataItemKind.Separator;
