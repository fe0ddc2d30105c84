/** Holds the place of the notice of a company plan to activate, which is still to come. */
export function SubscriptionActivationDialog() {
  return null;
}
