export const AUTHENTICATION_NAVIGATOR = 'AUTHENTICATION_NAVIGATOR';
export const INVITE_MAIN_SCREEN = 'AUTH_GATE';
export const SIGNUP_SCREEN = 'register';
export const LOGIN_SCREEN = 'login';
export const INVITE_STACK = 'AUTH_GATE_STACK';
export const ADMIN_LOGIN_SCREEN = 'admin-login';
