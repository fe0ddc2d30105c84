const ON = { defaultValue: true };

/** Switches on what the app's built-in defaults leave off, so that the demonstration shows all of it. */
export function seedRemoteConfig(): Record<string, string> {
  const flags = {
    'profile.menu-items.invite-friends': ON,
    'profile.menu-items.my-plans': ON,
    'profile.menu-items.omvi-survey': ON,
  };
  return {
    COMPLETE_PROFILE_CTA_ENABLED: 'true',
    FEATURE_FLAGS: JSON.stringify({ 'v1.2': { flags } }),
  };
}
