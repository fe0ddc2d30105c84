// Builds the browser app and runs journeys against it. Arguments go to Playwright.
import { runCommand } from './lib/command.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { buildForBrowser, runJourneys, runStep, summarize } from './lib/steps.mjs';

await runCommand(async () => {
  await installWhatIsMissing();
  const build = await runStep('Browser build', buildForBrowser);
  if (build.failed) return false;
  return summarize([await runStep('Browser journeys', () => runJourneys(process.argv.slice(2)))]);
});
