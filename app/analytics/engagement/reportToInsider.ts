import { devConsole } from 'app/analytics/devConsole';
import { fireAndForget } from 'app/analytics/fireAndForget';

/** A report that fails while it is built or sent is dropped; the booking or the sign-in around it goes on. */
export function reportToInsider(name: string, report: () => void): void {
  fireAndForget(report, (error) => devConsole('🐞 Insider error tracking', name, error));
}
