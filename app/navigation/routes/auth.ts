export const AUTHENTICATION_NAVIGATOR = 'AUTHENTICATION_NAVIGATOR';
export const INVITE_MAIN_SCREEN = 'AUTH_GATE';
export const SIGNUP_SCREEN = 'register';
export const LOGIN_SCREEN = 'login';
export const INVITE_STACK = 'AUTH_GATE_STACK';
export const ADMIN_LOGIN_SCREEN = 'admin-login';

/** What the sign-in gate is opened with. It hands all of it on to the sign-in and sign-up screens. */
export interface GateParams {
  /** After the sign-in, return to where the gate was opened. */
  shouldGoBack?: boolean;
  /** The gate was opened from a plan's subscription. After the sign-in, return there. */
  fromSubscription?: boolean;
  /** Opened from another authentication screen. */
  fromAuth?: boolean;
  /** A route to open after a sign-in, with `params`, instead of going back. */
  postAuthScreen?: string;
  params?: object;
}

export interface InviteParams extends GateParams {
  /** "user", "professional" or "company"; absent on the plain gate. */
  type?: string;
  /** By `type`: a user's referral code, a professional's id or a plan's sign-up code. */
  referralCode?: string;
  validationCode?: string;
}

export interface AuthFormParams extends GateParams {
  fromGateOrInvite?: boolean;
  /** Closing the sign-up does not open the gate. */
  preventShowGate?: boolean;
  activateContactId?: { contactId: string };
}

/** The staff member's e-mail and password, and the id of the user to sign in as. */
interface AdminLoginParams {
  e?: string;
  p?: string;
  u?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [INVITE_STACK]: InviteParams;
    [INVITE_MAIN_SCREEN]: InviteParams;
    [LOGIN_SCREEN]: AuthFormParams;
    [SIGNUP_SCREEN]: AuthFormParams;
    [ADMIN_LOGIN_SCREEN]: AdminLoginParams;
  }
}
