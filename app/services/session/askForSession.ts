import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import { watchSessionUser } from './watchSessionUser';

/** Repeats `ask`, which gives false after a failure, until it succeeds or the session ends. */
export async function askForSession(ask: () => Promise<boolean>): Promise<void> {
  const isSameUser = watchSessionUser();
  if (await ask()) return;
  await askUntilAnswered(async () => !isSameUser() || ask());
}
