import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { WhileBusy } from 'app/hooks/useBusyFlag';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { device } from 'app/platform/device';
import { type IdentityUser, identity } from 'app/platform/identity';
import { AccountApi } from 'app/services/account/AccountApi';
import { AuthenticationService } from 'app/services/account/AuthenticationService';
import { isUserGone } from 'app/services/session/isUserGone';
import { AuthenticationError } from './AuthenticationError';
import { PhoneLinkError } from './PhoneLinkError';
import type { UpdateProfile } from './useUserProfile';

interface AccountTools {
  updateProfile: UpdateProfile;
  hasProfilePhone: () => boolean;
  leaveForGood: () => Promise<void>;
  onUser: (user: IdentityUser) => void;
  whileRemoving: WhileBusy;
}

/** What a signed-in user can do with the account's password, phone and e-mail address. */
export function createAccountOperations({
  updateProfile,
  hasProfilePhone,
  leaveForGood,
  onUser,
  whileRemoving,
}: AccountTools) {
  /** A wrong password is thrown as the identity provider's error; `false` means that nobody is signed in. */
  const validatePassword = async (password: string) => (await identity.reauthenticate(password)) !== null;

  let isRemovalSent = false;

  async function removeAccount(password: string): Promise<void> {
    try {
      if (!(await validatePassword(password))) throw AuthenticationError.getByErrorCode('authNotLoggedIn');
      isRemovalSent = true;
      await AccountApi.deleteAccount();
    } catch (error) {
      // The server may have removed the account although its answer was lost, now or at an earlier try.
      // In that case the identity provider no longer knows the user.
      const isGone = isRemovalSent && (await identity.reload().then((user) => user === null, isUserGone));
      if (!isGone) throw error;
    }
    await leaveForGood();
  }

  async function unlinkPhone(): Promise<true> {
    const user = await identity.current();
    // After a try that failed only at saving the profile, the provider has no phone left to remove.
    const isOnlyInProfile = user && !user.phoneNumber && hasProfilePhone();
    if (!isOnlyInProfile && !(await identity.unlinkPhone())) throw new PhoneLinkError('firebase-unlink-fail');
    const profile = await updateProfile({ mobilePhoneData: null });
    if (!profile || profile.mobilePhoneData) throw new PhoneLinkError('profile-unlink-fail');
    return true;
  }

  return {
    validatePassword,
    unlinkPhone: () => unlinkPhone().catch(logAndThrow('unlinkPhone')),
    requestRemoveAccount: (password: string) =>
      whileRemoving(() => removeAccount(password)).catch(logAndThrow('requestRemoveAccount')),

    async getEmailVerificationStatus(): Promise<boolean> {
      try {
        const user = await identity.reload();
        if (user) onUser(user);
        if (user?.emailVerified) EventEmitterInstance.emit(NavigationEvents.EmailVerified);
        return user?.emailVerified ?? false;
      } catch (error) {
        log(error, 'getEmailVerificationStatus');
        return false;
      }
    },

    async sendEmailVerification(): Promise<void> {
      try {
        if ((await identity.current())?.emailVerified) return;
        await AuthenticationService.sendEmailVerification({
          url: Environment.EMAIL_VALIDATION_URL,
          handleCodeInApp: false,
          iOS: { bundleId: device.bundleId },
          android: { packageName: device.bundleId, installApp: true },
        });
      } catch (error) {
        log(error, 'sendEmailVerification');
      }
    },
  };
}

function log(error: unknown, operation: string): void {
  LoggerService.error(error, { scope: `useAuthentication.${operation}` });
}

function logAndThrow(operation: string) {
  return (error: unknown): never => {
    log(error, operation);
    throw error;
  };
}
