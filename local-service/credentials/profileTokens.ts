import { createHmac, randomInt } from 'node:crypto';
import { readClaims } from './readClaims';

// No secret: it guards demo data only, and being fixed lets a stored token outlive a restart of the service.
const LOCAL_KEY = 'velmori-local-service';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export const profileTokens = {
  /** Random, so that it meets neither a seeded id nor one from an earlier run. */
  newProfileId: () => randomInt(1_000_000, 2_000_000_000),

  issue(profileId: number): string {
    const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ profileId })}`;
    return `${content}.${createHmac('sha256', LOCAL_KEY).update(content).digest('base64url')}`;
  },

  /** The profile id, when the token is one that the service issued. */
  verify(token: string): number | undefined {
    const profileId = readClaims(token).number('profileId', 0);
    return token === profileTokens.issue(profileId) ? profileId : undefined;
  },
};
