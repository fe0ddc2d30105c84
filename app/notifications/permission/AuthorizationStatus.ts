/** All but `Unknown` are the numbers of iOS. */
export enum AuthorizationStatus {
  NotDetermined = 0,
  Denied = 1,
  Authorized = 2,
  Provisional = 3,
  Ephemeral = 4,
  Unknown = 5,
}

/** The statuses that let notifications through. */
export const AuthorizedLikeStatus: readonly AuthorizationStatus[] = [
  AuthorizationStatus.Authorized,
  AuthorizationStatus.Provisional,
  AuthorizationStatus.Ephemeral,
];
