export const ProfileRoutes = {
  Home: 'userProfileNav',
  ProfileModule: 'myProfileNav',
  Profile: 'myProfile',
  Sessions: 'mySessions',
  SubscriptionsRouter: 'my-subscriptions-router',
  Subscriptions: 'mySubscriptions',
} as const;
