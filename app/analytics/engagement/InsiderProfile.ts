import { LoggerService } from 'app/config/logging/LoggerService';
import { type EngagementGender, engagement } from 'app/platform/engagement';
import { reportToInsider } from './reportToInsider';

interface ReportedProfile {
  id: string | number;
  email?: string | null;
  displayName?: string | null;
  gender?: string | null;
  mobilePhoneData?: { number?: string | number | null } | null;
  phoneNumber?: string | number | null;
}

class InsiderProfileClass {
  setUser(profile: ReportedProfile): void {
    reportToInsider('setUser', () => {
      const id = String(profile.id);
      const email = profile.email ?? undefined;
      const phoneNumber = this.getPhoneNumber(profile);

      const user = engagement.currentUser();
      user?.setAttributes({
        gender: this.getGender(profile.gender),
        name: profile.displayName ?? undefined,
        email,
        phoneNumber,
      });
      user?.logIn({ userId: id, email, phoneNumber });
      LoggerService.debug('[INSIDER] User', { id });
    });
  }

  /** A number without a dialling code is taken as Brazilian. */
  getPhoneNumber({ mobilePhoneData, phoneNumber }: Omit<ReportedProfile, 'id'>): string | undefined {
    const number = String(mobilePhoneData?.number || phoneNumber || '');
    if (!number) return undefined;
    return /^\+\d/.test(number) ? number : `+55${number}`;
  }

  getGender(code?: string | null): EngagementGender | null {
    if (!code) return null;
    if (code === 'M') return 0;
    return code === 'F' ? 1 : 2;
  }
}

export const InsiderProfile = new InsiderProfileClass();
