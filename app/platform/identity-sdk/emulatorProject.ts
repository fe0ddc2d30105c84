// The emulator takes any key, and a project named "demo-…" never reaches a real server.
const apiKey = 'local';

export const emulatorProject = {
  options: { apiKey, projectId: 'demo-velmori' },
  /** Where the SDK keeps the signed-in user. */
  storedUserKey: `firebase:authUser:${apiKey}:[DEFAULT]`,
};
