import Constants from 'expo-constants';

// The local service runs on the machine from which the bundle came.
const host = Constants.expoConfig?.hostUri?.replace(/:\d+.*$/, '') ?? 'localhost';
const port = process.env.EXPO_PUBLIC_SERVICE_PORT;

export const serviceAddress: string = port ? `http://${host}:${port}` : `http://${host}`;
