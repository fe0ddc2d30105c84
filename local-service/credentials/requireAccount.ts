import type { FastifyRequest } from 'fastify';
import type { IAccount } from 'local-service/data/people';
import { Refusal } from 'local-service/http/Refusal';
import { PROJECT_ID } from 'local-service/identity/PROJECT_ID';
import { unlessRefused } from 'local-service/identity/unlessRefused';
import type { Service } from 'local-service/Service';
import { bearerOf } from './bearerOf';
import { readClaims } from './readClaims';

/** The account behind the request's ID token. */
export async function requireAccount(service: Service, request: FastifyRequest): Promise<IAccount> {
  const account = await findAccountByToken(service, bearerOf(request));
  if (!account) throw new Refusal(401, 'InvalidIdToken', 'Entre na sua conta para continuar.');
  return account;
}

export async function findAccountByToken(service: Service, token: string): Promise<IAccount | undefined> {
  const user = isCurrent(token) ? await unlessRefused(service.identity.findUserByToken(token)) : undefined;
  return service.findAccountById(user?.localId);
}

// The emulator checks neither audience nor expiry. Its tokens follow the real clock, not the service's.
function isCurrent(token: string): boolean {
  const claims = readClaims(token);
  return claims.values.aud === PROJECT_ID && claims.number('exp', 0) * 1000 > Date.now();
}
