// Builds the browser app and runs journeys against it. `--no-build` takes the last build; the rest goes to Playwright.
import { runCommand } from './lib/command.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { buildForBrowser, runJourneys, runStep, summarize } from './lib/steps.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--no-build');

await runCommand(async () => {
  await installWhatIsMissing();
  if (!process.argv.includes('--no-build')) {
    const build = await runStep('Browser build', buildForBrowser);
    if (build.failed) return false;
  }
  return summarize([await runStep('Browser journeys', () => runJourneys(args))]);
});
