let registered: (() => Promise<void>) | undefined;

/** The start-up registers here how the push service signs out, since the store must not import that service. */
export function registerPushLogout(logOutOfPush: () => Promise<void>): void {
  registered = logOutOfPush;
}

export async function pushLogout(): Promise<void> {
  await registered?.();
}
