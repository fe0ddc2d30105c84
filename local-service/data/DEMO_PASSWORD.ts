/** The password of every seeded person. */
export const DEMO_PASSWORD = 'Velmori#2026';
