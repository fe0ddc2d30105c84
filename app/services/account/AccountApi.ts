import { identity } from 'app/platform/identity';
import { ApiService } from 'app/services/ApiService';
import { digitsAsText } from 'app/services/digitsAsText';
import type { SessionUser } from 'app/services/session/SessionUser';
import type { SignInAttempt } from 'app/services/session/SignIns';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { isRecord } from 'app/utils/isRecord';
import md5 from 'blueimp-md5';
import type { AccountProfile } from './AccountProfile';
import type { SignUpData } from './SignUpData';
import type { SubscriptionPlan } from './Subscription';

/** The person behind an invitation code. */
interface Inviter {
  displayName: string;
  imageUrl?: string;
  description?: string;
}

interface SignUpReply {
  id: string | number;
  displayName: string | null;
  email: string;
}

const api = new ApiService();

/** Fields of the profile that the app keeps as texts, though they hold digits. `number` is the phone's. */
const DIGITS = ['fiscalId', 'foreignFiscalId', 'phoneNumber', 'number', 'postalCode', 'addressNumber', 'ibgeCode'];

/**
 * An account that was created, but whose sign-in has failed so far. The next try only signs in: the server would refuse
 * to create it again. A hash stands for the data, since the password must not stay in memory.
 */
let created: { hash: string; reply: Promise<SignUpReply> } | undefined;

export const AccountApi = {
  /** Creates the account and signs in to the identity provider. The caller starts the session. */
  async signUp(data: SignUpData, attempt: SignInAttempt): Promise<SessionUser> {
    const body = toSignUpBody(data);
    const hash = md5(JSON.stringify(body));
    if (created?.hash !== hash) created = { hash, reply: createAccount(body) };
    const creation = created;
    const { id, displayName, email } = await creation.reply.catch((error) => {
      if (created === creation) created = undefined;
      throw error;
    });
    await VelmoriApiAdapter.signIns.authenticate(attempt, (signal) =>
      identity.signInWithEmail(data.email, data.password, signal),
    );
    created = undefined;
    return { displayName, userId: String(id), email };
  },

  async getSimpleUserInfo(invitationCode: string): Promise<Inviter> {
    return VelmoriApiAdapter.get({ path: api.getPath(['accounts', 'getSimpleUserInfo', invitationCode]) });
  },

  async getChatSignature(): Promise<{ signature: string }> {
    return VelmoriApiAdapter.get({ path: api.getPath(['accounts', 'signature']), headers: await userHeaders() });
  },

  async getSimpleProfessionalInfo(invitationCode: string): Promise<Inviter> {
    return VelmoriApiAdapter.get({ path: api.getPath(['accounts', 'getSimpleProfessionalInfo', invitationCode]) });
  },

  async getSimplePlanInfo(invitationCode: string): Promise<Pick<SubscriptionPlan, 'name' | 'imageUrl' | 'definition'>> {
    return VelmoriApiAdapter.get({ path: api.getPath(['accounts', 'getSimplePlanInfo', invitationCode]) });
  },

  /** Gives support staff a custom sign-in token with which to act for `userId`. */
  adminLogin(email: string, password: string, userId: string): Promise<{ professional: boolean; token: string }> {
    return VelmoriApiAdapter.post({ path: api.getPath(['auth', 'adminlogin']), data: { email, password, userId } });
  },

  async getAccount(): Promise<AccountProfile> {
    return checkProfile(await VelmoriApiAdapter.get({ path: api.getPath(['profile']), headers: await userHeaders() }));
  },

  async updateAccount(changes: Partial<AccountProfile>): Promise<AccountProfile> {
    const request = { path: api.getPath(['profile']), data: changes, headers: await userHeaders() };
    return checkProfile(await VelmoriApiAdapter.put(request));
  },

  async transferFiscalId({ userId, email }: { userId: string; email: string }): Promise<void> {
    const path = api.getPath(['profile', 'transferFiscalId']);
    await VelmoriApiAdapter.post({ path, data: { userId, email }, headers: await userHeaders() });
  },

  async deleteAccount(reason = ''): Promise<void> {
    await VelmoriApiAdapter.deleteWithNoResponseContent({
      path: api.getPath(['profile']),
      data: reason ? { reason } : {},
      headers: await userHeaders(),
    });
  },
};

async function createAccount(body: ReturnType<typeof toSignUpBody>): Promise<SignUpReply> {
  const reply = await VelmoriApiAdapter.post<SignUpReply>({ path: api.getPath(['accounts', 'signup']), data: body });
  // Without an id the sign-up can't go on. Because this throws, the next try asks the server again.
  if (!isRecord(reply) || !reply.id) throw new Error('The reply to the sign-up holds no account');
  return reply;
}

function toSignUpBody(data: SignUpData) {
  return {
    name: data.name,
    email: data.email,
    gender: data.gender,
    birthdate: data.birthdate,
    password: data.password,
    timezone: data.timezone,
    phoneNumber: data.phone,
    referralCode: data.referralCode,
    source: data.source,
    country: 'BR',
    fiscalId: data.fiscalId,
    foreignFiscalInformation: data.foreignFiscalInformation,
  };
}

function checkProfile(reply: AccountProfile | undefined): AccountProfile {
  if (!isRecord(reply) || reply.id === undefined) throw new Error('The reply holds no profile');
  const profile = digitsAsText(reply, ...DIGITS);
  return typeof (profile.displayName ?? '') === 'string' ? profile : { ...profile, displayName: '' };
}
