import type { WhileBusy } from 'app/hooks/useBusyFlag';
import { type IdentityUser, identity } from 'app/platform/identity';
import { AuthenticationService } from 'app/services/account/AuthenticationService';
import type { AskProvider } from 'app/services/session/SignIns';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { ONE_TIME_CODE_LENGTH } from 'mobile-ui/inputs/one-time-code/ONE_TIME_CODE_LENGTH';
import { AuthenticationError } from './AuthenticationError';
import type { PhoneRecord } from './PhoneRecord';
import { ProfileUpdateError } from './ProfileUpdateError';
import type { ProfileChanges, UpdateProfile } from './useUserProfile';

interface VerifyCodeOptions {
  /** The code signs the phone's owner in, instead of linking the phone to the current user. */
  userNotLoggedIn?: boolean;
  linkToProfile?: boolean;
}

interface PhoneTools {
  isVerificationDisabled: () => boolean;
  updateProfile: UpdateProfile;
  postLogInWithCustomMethod: (method: string, askProvider: AskProvider) => Promise<unknown>;
  whileSending: WhileBusy;
  whileValidating: WhileBusy;
  onUser: (user: IdentityUser) => void;
  onSmsSent: (isSent: boolean) => void;
  onError: (error: Error | undefined) => void;
}

interface Confirmation {
  verificationId: string;
  phone: PhoneRecord;
}

const fullNumber = ({ idd, number }: PhoneRecord) => `${idd}${number}`;

/** Sends text-message codes and confirms them. A failure is reported to `onError` and thrown, ready to show. */
export function createPhoneOperations(tools: PhoneTools) {
  let confirmation: Confirmation | undefined;

  function hold(next: Confirmation | undefined) {
    confirmation = next;
    tools.onSmsSent(next !== undefined);
  }

  function fail(cause: unknown): never {
    const error = AuthenticationError.getByErrorCode(cause);
    tools.onError(error);
    throw error;
  }

  async function save(changes: ProfileChanges) {
    if (!(await tools.updateProfile(changes))) throw new ProfileUpdateError();
  }

  async function send(phone: PhoneRecord, forceResend: boolean) {
    if (tools.isVerificationDisabled()) {
      await save({ phoneNumber: fullNumber(phone), source: AuthenticationService.source });
      return { hasCode: false };
    }
    const verificationId = await identity.sendPhoneCode(fullNumber(phone), forceResend);
    hold({ phone, verificationId });
    return { hasCode: verificationId !== '' };
  }

  async function link({ verificationId, phone }: Confirmation, code: string) {
    const user = await identity.current();
    // After a try that failed only at saving the profile, the code is spent and the number already linked.
    const linked = user?.phoneNumber === fullNumber(phone) ? user : await identity.linkPhone(verificationId, code);
    // Nobody is signed in, so the provider has not checked the code.
    if (!linked) throw AuthenticationError.getByErrorCode('authNotLoggedIn');
    return linked;
  }

  async function confirm(held: Confirmation, code: string, options: VerifyCodeOptions) {
    if (options.userNotLoggedIn) {
      const askProvider: AskProvider = (signal) => identity.signInWithPhoneCode(held.verificationId, code, signal);
      await tools.postLogInWithCustomMethod('phoneNumber', askProvider);
    } else {
      tools.onUser(await link(held, code));
    }
    if (options.linkToProfile) {
      // The server learns from a fresh ID token that the number is verified.
      await VelmoriApiAdapter.getToken();
      await save({ mobilePhoneData: held.phone });
    }
    hold(undefined);
  }

  /** Tells whether a code comes by text message. If none does, `verifyPhoneNumberWithCode` needs none. */
  function request(phone: PhoneRecord, forceResend: boolean): Promise<{ hasCode: boolean }> {
    tools.onError(undefined);
    return tools.whileSending(() => send(phone, forceResend).catch(fail));
  }

  return {
    clearError: () => tools.onError(undefined),
    signInWithPhoneNumber: (phone: PhoneRecord) => request(phone, false),
    retrySignInWithPhoneNumber: (phone: PhoneRecord) => request(phone, true),

    async verifyPhoneNumberWithCode(code = '', options: VerifyCodeOptions = {}): Promise<void> {
      const isShort = code.length < ONE_TIME_CODE_LENGTH && confirmation?.verificationId !== '';
      tools.onError(isShort ? AuthenticationError.getByErrorCode('authMissingVerificationCode') : undefined);
      const held = confirmation ?? fail('authMissingVerificationId');
      await tools.whileValidating(() => confirm(held, code, options).catch(fail));
    },
  };
}
