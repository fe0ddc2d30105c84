/**
 * The one place for hooks that schedule an app-wide prompt. It comes with the late part and stands outside the
 * navigation container, so they navigate through `NavigationService` only. There are none yet.
 */
export function AppPrompts() {
  return null;
}
