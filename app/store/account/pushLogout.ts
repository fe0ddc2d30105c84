let registered: (() => Promise<void>) | undefined;

/** The push service stands above the store, so the start-up hands in its part of the sign-out. */
export function registerPushLogout(logOutOfPush: () => Promise<void>): void {
  registered = logOutOfPush;
}

export async function pushLogout(): Promise<void> {
  await registered?.();
}
