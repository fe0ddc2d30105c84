export const AccountRoutes = {
  AccountMain: '@AccountRoutes/AccountMain',
  Account: '@AccountRoutes/Account',
  DeleteAccount: '@AccountRoutes/DeleteAccount',
} as const;

export const ModalsRoutes = {
  CompleteProfileScreen: 'modals_CompleteProfileScreen',
} as const;

export const DataSharingRoutes = {
  Settings: 'dataSharingSettings',
} as const;
