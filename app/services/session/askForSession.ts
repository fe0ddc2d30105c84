import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import { watchSessionUser } from './watchSessionUser';

/** For what a session's start loads. `ask` gives false after a failure, and runs again until it does not or the session ends. */
export async function askForSession(ask: () => Promise<boolean>): Promise<void> {
  const isSameUser = watchSessionUser();
  if (await ask()) return;
  await askUntilAnswered(async () => !isSameUser() || ask());
}
