/** Old paths that still arrive. They are only recognised and rewritten, never built. */
export const Deprecated_Deeplinks = {
  Library: 'main/home',
  Concierge: 'main/concierge',
  Tips: 'main/home/tips',
  MySessions: 'main/my-profile/my-sessions',
  ProfileSessions: 'profile/sessions',
  SOSCoordinatedCare: 'journeys/coordinatedCare/sos',
  CoordinatedCareWhatsAppSupport: 'journeys/coordinatedCare/whatsappSupport/:journeyId?/:phone?/:message?',
} as const;
