import { Deeplinks } from './Deeplinks';

/** The support login's link carries a staff member's e-mail and password, so only its name is ever logged. */
export function loggableLink<Link extends string | object>(link: Link): Link | string {
  return JSON.stringify(link).includes(Deeplinks.AdminLogin) ? Deeplinks.AdminLogin : link;
}
