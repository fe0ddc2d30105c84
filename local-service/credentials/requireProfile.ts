import type { FastifyRequest } from 'fastify';
import { Refusal } from 'local-service/http/Refusal';
import { bearerOf } from './bearerOf';
import { profileTokens } from './profileTokens';

/** The id behind the request's profile token. Every installation has one, signed in or not. */
export function requireProfile(request: FastifyRequest): number {
  const profileId = profileTokens.verify(bearerOf(request));
  if (profileId === undefined) throw new Refusal(401, 'InvalidProfileToken', 'Feche o aplicativo e abra de novo.');
  return profileId;
}
