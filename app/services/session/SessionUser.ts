export interface SessionUser {
  /** The identity provider's id of the user. */
  userId: string;
  email: string;
  displayName: string | null;
  /** Support staff opened this session for the user. */
  isAdmin?: boolean;
}
