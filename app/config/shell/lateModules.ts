/**
 * Code other than screens that the first screen can do without, reached through `loadLateModule`.
 * Each `require` stands inside a function, so a module runs when it is first asked for.
 */
export const modules = {
  activationDialog: () =>
    require('app/screens/benefits/SubscriptionActivationDialog') as typeof import('app/screens/benefits/SubscriptionActivationDialog'),
  chatPrompt: () =>
    require('app/notifications/prompts/ChatNotificationPermissionModal') as typeof import('app/notifications/prompts/ChatNotificationPermissionModal'),
  dynamicModals: () =>
    require('app/screens/dashboard/DynamicModals') as typeof import('app/screens/dashboard/DynamicModals'),
  editingOverlays: () =>
    require('mobile-ui/list-table/EditingOverlays') as typeof import('mobile-ui/list-table/EditingOverlays'),
  notificationBell: () =>
    require('app/screens/notification-feed/bell/NotificationBell') as typeof import('app/screens/notification-feed/bell/NotificationBell'),
  player: () => require('app/screens/player/Player') as typeof import('app/screens/player/Player'),
  appPrompts: () =>
    require('app/notifications/prompts/AppPrompts') as typeof import('app/notifications/prompts/AppPrompts'),
  deeplinkHandler: () =>
    require('app/navigation/deep-links/DeeplinkHandler') as typeof import('app/navigation/deep-links/DeeplinkHandler'),
  identitySdk: () =>
    require('app/platform/identity-sdk/identitySdk') as typeof import('app/platform/identity-sdk/identitySdk'),
  notificationServices: () =>
    require('app/notifications/notificationServices') as typeof import('app/notifications/notificationServices'),
  pushService: () =>
    require('app/notifications/push/PushNotificationService') as typeof import('app/notifications/push/PushNotificationService'),
  toastStack: () => require('mobile-ui/corvel/toast/ToastStack') as typeof import('mobile-ui/corvel/toast/ToastStack'),
  welcomePresentation: () =>
    require('app/screens/welcome/presentation/CarouselWelcome') as typeof import('app/screens/welcome/presentation/CarouselWelcome'),
};
