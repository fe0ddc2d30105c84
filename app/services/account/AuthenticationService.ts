import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ApiService } from 'app/services/ApiService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';

/** Where the link of a verification e-mail leads. */
interface EmailLinkSettings {
  url: string;
  handleCodeInApp: boolean;
  iOS: { bundleId?: string };
  android: { packageName?: string; installApp: boolean };
}

const api = new ApiService(Environment.APP_URL_API, 'accounts');

export const AuthenticationService = {
  source: 'mobile-app',

  /** Whether the user is new. A check that fails counts as yes. */
  async onCheckUser(): Promise<boolean> {
    try {
      const request = { path: api.getPath(['checkIfUserIsNew']), headers: await userHeaders() };
      return (await VelmoriApiAdapter.get<{ userIsNew?: boolean }>(request)).userIsNew === true;
    } catch (error) {
      LoggerService.error(error, { scope: 'AuthenticationService.onCheckUser' });
      return true;
    }
  },

  /** A failure is only logged. */
  async sendEmailVerification(settings: EmailLinkSettings): Promise<void> {
    try {
      await VelmoriApiAdapter.post({
        path: api.getPath(['sendEmailToVerifyAccount']),
        data: { ...settings, source: AuthenticationService.source },
        headers: await userHeaders(),
      });
    } catch (error) {
      LoggerService.error(error, { scope: 'AuthenticationService.sendEmailVerification' });
    }
  },
};
