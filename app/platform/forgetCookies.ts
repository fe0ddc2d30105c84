import { record } from './recorder';

export type ForgetCookies = () => void;

/** In the browser they are the browser's own affair. */
export const forgetCookies: ForgetCookies = () => record('cookies', 'forget');
