/*
 * Registers the routes that hand out profile tokens, answer questions about the signed-in account
 * and turn invitation codes into what an invited person is shown. Two credentials are in play:
 * requireAccount demands an ID token, while the invitation and staff routes ask for a profile
 * token through requireProfile. A visitor starts with a token for a new profile id, and after
 * sign-in postLogin exchanges it for one with the account's id. Passwords, mails and custom tokens
 * are left to service.identity.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { bearerOf } from 'local-service/credentials/bearerOf';
import { localSecret } from 'local-service/credentials/localSecret';
import { profileTokens } from 'local-service/credentials/profileTokens';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { pictures } from 'local-service/data/pictures';
import { ALL_PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { unlessRefused } from 'local-service/identity/unlessRefused';
import { DAY_MS } from 'local-service/rules/durations';
import { findPlanOffer } from 'local-service/rules/findPlanOffer';
import type { Service } from 'local-service/Service';

/** An account counts as new in its first week. */
const NEW_FOR_MS = 7 * DAY_MS;

export function accountRoutes(server: FastifyInstance, service: Service) {
  server.post('/main/profile/profile', async (request) => {
    // Visitors have no credential; the SDK sends the text "null" for them.
    const isSignedIn = !['', 'null'].includes(bearerOf(request));
    // A token that is present but invalid is refused here. It does not fall back to a visitor's
    // profile.
    const account = isSignedIn ? await requireAccount(service, request) : undefined;
    return { token: profileTokens.issue(account?.profile.profileId ?? profileTokens.newProfileId()) };
  });

  server.post('/main/accounts/postLogin', async (request) => {
    const { profileId } = (await requireAccount(service, request)).profile;
    const heldId = found(profileTokens.verify(new Fields(request.body).text('profileToken')), 'ProfileNotFound');
    // An empty answer tells the app that the token it holds already names the account's profile
    // and can stay.
    return heldId === profileId ? {} : { profileToken: profileTokens.issue(profileId) };
  });

  server.get('/main/accounts/signature', async (request) => {
    const { userId } = await requireAccount(service, request);
    return { signature: localSecret('chat', userId) };
  });

  server.get('/main/accounts/checkIfUserIsNew', async (request) => {
    const { createdAt = '' } = (await requireAccount(service, request)).profile;
    // Without a createdAt, Date.parse gives NaN, every comparison with NaN is false, and the
    // account counts as not new.
    return { userIsNew: service.now().getTime() - Date.parse(createdAt) < NEW_FOR_MS };
  });

  server.post('/main/accounts/sendEmailToVerifyAccount', async (request) => {
    await requireAccount(service, request);
    await service.identity.sendEmailVerification(bearerOf(request), new Fields(request.body).text('url'));
    return {};
  });

  server.post('/main/auth/adminlogin', async (request) => {
    requireProfile(request);
    const body = new Fields(request.body);
    // A refused sign-in leaves staff undefined, so it ends in the same 401 as a correct password
    // on an account without the support role.
    const staff = await unlessRefused(service.identity.signIn(body.text('email'), body.text('password')));
    if (service.findAccountById(staff?.localId)?.role !== 'support') {
      throw new Refusal(401, 'InvalidCredentials', 'O e-mail e/ou senha inválidos.');
    }
    const { userId, role } = found(service.findAccountById(body.text('userId')), 'AccountNotFound');
    return { professional: role === 'professional', token: service.identity.createCustomToken(userId) };
  });

  server.get('/main/accounts/getSimpleUserInfo/:code', async (request) => {
    // Referral codes match in whatever case they are typed, provided the stored ones are in upper
    // case.
    const code = readInvitationCode(request).toUpperCase();
    const host = service.state.accounts.find(({ profile }) => profile.referrals?.referralCode === code);
    // displayName has to come first in this pattern, because the default picture is made from it.
    const { displayName, imageUrl = pictures.avatarUrl(displayName) } = found(host, 'InvitationNotFound').profile;
    return { displayName, imageUrl, description: 'Convidou você para conhecer o Velmori.' };
  });

  server.get('/main/accounts/getSimpleProfessionalInfo/:code', async (request) => {
    const code = readInvitationCode(request);
    // Matches the numeric id written as text or the slug, here with exact case.
    const host = ALL_PROFESSIONALS.find(({ id, slug }) => code === String(id) || code === slug);
    const { displayName, imageUrl, summary } = found(host, 'InvitationNotFound');
    return { displayName, imageUrl, description: summary };
  });

  server.get(
    '/main/accounts/getSimplePlanInfo/:code',
    async (request) => found(findPlanOffer(readInvitationCode(request)), 'InvitationNotFound').plan,
  );
}

/**
 * Checks the profile token before it reads the code, so the three invitation routes refuse a
 * caller who has none.
 */
function readInvitationCode(request: FastifyRequest): string {
  requireProfile(request);
  return new Fields(request.params).text('code');
}
