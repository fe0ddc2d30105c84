import { createHmac } from 'node:crypto';

/** A secret that the service hands to one user for one purpose. It guards demo data only, so its key is no secret. */
export function localSecret(purpose: string, userId: string): string {
  return createHmac('sha256', `velmori-local-${purpose}`).update(userId).digest('hex');
}
