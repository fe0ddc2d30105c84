import { record } from './recorder';

export type ForgetCookies = () => void;

/** In the browser nothing is deleted, only recorded: its cookies belong to the person. */
export const forgetCookies: ForgetCookies = () => record('cookies', 'forget');
