/** The prefix "demo-" keeps the emulator from ever reaching a real project. */
export const PROJECT_ID = 'demo-velmori';
