const port = process.env.EXPO_PUBLIC_SERVICE_PORT;

/** Where the local service listens, without a closing "/". It serves the exported browser build itself. */
export const serviceAddress: string =
  __DEV__ && port ? `${location.protocol}//${location.hostname}:${port}` : location.origin;
