/*
 * Answers whether a fiscal identity is still free, and creates new accounts. Both routes search
 * `service.state.accounts` for a holder of the identity. Creation checks the whole body first,
 * then creates the user at the identity service, and only then adds the account and its welcome
 * message to the state. So a refused field or a taken e-mail leaves no account behind.
 */
import type { FiscalIdPreCheck } from 'app/services/sdk/services/CustomerService';
import type { FastifyInstance } from 'fastify';
import { profileTokens } from 'local-service/credentials/profileTokens';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { WELCOME_MESSAGE } from 'local-service/data/feed';
import { DEFAULT_FACTS } from 'local-service/data/people';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import { IdentityError } from 'local-service/identity/IdentityError';
import { fiscalIdentity } from 'local-service/rules/fiscalIdentity';
import { maskEmail } from 'local-service/rules/maskEmail';
import { readProfileChanges } from 'local-service/rules/readProfileChanges';
import { requireStrongPassword } from 'local-service/rules/requireStrongPassword';
import { requireValidEmail } from 'local-service/rules/requireValidEmail';
import type { Service } from 'local-service/Service';

export function signUpRoutes(server: FastifyInstance, service: Service) {
  server.post('/services/customer/v1/signup/pre-check', async (request): Promise<FiscalIdPreCheck> => {
    const identity = fiscalIdentity.read(new Fields(request.body));
    if (Object.keys(identity).length === 0) throw new Refusal(400, 'InvalidFiscalId', 'O CPF é obrigatório');
    // The answer covers only the identity that was sent. Without a holder nothing more is told;
    // with one, the e-mail leaves here masked.
    const holder = fiscalIdentity.findHolder(service.state.accounts, identity)?.profile;
    if (!holder) return { available: true };
    return {
      available: false,
      // Recovery asks for the birth date and sends a code to the phone.
      recoveryAvailable: Boolean(holder.birthdate && holder.mobilePhoneData?.verified),
      reason: { errorCode: fiscalIdentity.duplicateCode(identity), accountEmail: maskEmail(holder.email) },
    };
  });

  server.post('/main/accounts/signup', async (request) => {
    const visitorId = requireProfile(request);
    const { accounts, feed } = service.state;
    const body = new Fields(request.body);
    const displayName = body.text('name').trim();
    const email = requireValidEmail(body.text('email'));
    const password = requireStrongPassword(body.text('password'));
    const details = readProfileChanges(body);
    // This has to come before `createUser`: a refusal after it would leave a user at the identity
    // service without an account here.
    fiscalIdentity.requireFree(accounts, details);

    const userId = await service.identity.createUser({ email, password, displayName }).catch(refuseTakenEmail);
    // What the visitor did before signing up belongs to the new account, unless the profile is somebody else's.
    const isTaken = accounts.some(({ profile }) => profile.profileId === visitorId);
    // One instant serves both the account and its welcome message, so their times are equal.
    const createdAt = service.now().toISOString();
    // `details` is spread first, so the checked e-mail, the ids and the fixed values win over a
    // field of the same name in it.
    const profile = {
      ...details,
      id: userId,
      profileId: isTaken ? profileTokens.newProfileId() : visitorId,
      email,
      displayName,
      createdAt,
      country: 'BR',
      preferredLanguages: [],
      referrals: { referralCode: `CONVITE${service.nextId()}` },
    };
    // The facts are copied, so that setting one on this account does not change `DEFAULT_FACTS`
    // for the next.
    accounts.push({ userId, role: 'client', facts: { ...DEFAULT_FACTS }, profile });
    feed.push({
      userId,
      item: { ...WELCOME_MESSAGE, id: service.nextId(), createdAt, seen: false, interacted: false },
    });
    // The verification mail is requested with an id token, which the new user gets by signing in.
    const { idToken } = await service.identity.signIn(email, password);
    await service.identity.sendEmailVerification(idToken, `${request.protocol}://${request.host}/web/email-validado`);
    return { id: userId, displayName, email };
  });
}

/**
 * Only `EMAIL_EXISTS` becomes a 409; another error is thrown on unchanged. As it returns `never`,
 * the `catch` leaves the type of `userId` as it was.
 */
function refuseTakenEmail(error: unknown): never {
  const isTaken = error instanceof IdentityError && error.message === 'EMAIL_EXISTS';
  throw isTaken ? new Refusal(409, 'EmailAlreadyExists', 'O e-mail informado já está em uso.') : error;
}
