// Everything that CI runs.
import { runCommand } from './lib/command.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { generatePhoneProjects } from './lib/phone/generateProjects.mjs';
import * as steps from './lib/steps.mjs';

const { runStep } = steps;

await runCommand(async () => {
  await installWhatIsMissing();

  const results = [
    await runStep('Types', steps.checkTypes),
    await runStep('Lint', steps.lint),
    await runStep('Unit tests', steps.runUnitTests),
  ];

  const browserBuild = await runStep('Browser build', steps.buildForBrowser);
  results.push(browserBuild);
  if (!browserBuild.failed) {
    results.push(await runStep('Script before the first screen', steps.checkStartScript));
    results.push(await runStep('Browser journeys', steps.runJourneys));
  }

  results.push(await runStep('Phone bundles, local doors', () => steps.bundleForPhones({ withVendors: false })));
  results.push(await runStep('Phone bundles, vendor doors', () => steps.bundleForPhones({ withVendors: true })));
  for (const doors of ['local', 'vendor']) {
    results.push(await runStep(`Phone projects, ${doors} doors`, () => generatePhoneProjects(doors)));
  }

  return steps.summarize(results);
});
