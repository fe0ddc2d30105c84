export const SESSION_USER_CHANGED = 'SESSION_USER_CHANGED';

/** Somebody else has signed in on this phone: slices that outlive a sign-out drop what was the former user's. */
export const sessionUserChanged = () => ({ type: SESSION_USER_CHANGED }) as const;

export type SessionUserChanged = ReturnType<typeof sessionUserChanged>;
