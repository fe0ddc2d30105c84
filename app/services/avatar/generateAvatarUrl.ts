import { Environment } from 'app/config/environment/Environment';
import { toQueryString } from 'app/utils/toQueryString';

/** The design system's primary colour, which services cannot import. */
const BACKGROUND = '7655E9';

/** The address of a picture with the initials of somebody who has no photo. */
export function generateAvatarUrl(name: string): string {
  const query = toQueryString({ name, background: BACKGROUND, color: 'fff', size: 350, rounded: true, format: 'png' });
  return `${Environment.AVATAR_URL}?${query}`;
}
