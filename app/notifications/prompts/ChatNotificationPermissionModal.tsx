/** Holds the place of the chat's notification prompt, which is still to come. */
export function ChatNotificationPermissionModal() {
  return null;
}
