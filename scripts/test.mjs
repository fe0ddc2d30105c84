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

  const sideBySide = await Promise.all([testInBrowser(), buildForPhones()]);
  return steps.summarize([...results, ...sideBySide.flat()]);
});

async function testInBrowser() {
  const build = await runStep('Browser build', steps.buildForBrowser);
  if (build.failed) return [build];
  return [
    build,
    await runStep('Script before the first screen', steps.checkStartScript),
    await runStep('Browser journeys', steps.runJourneys),
  ];
}

async function buildForPhones() {
  return [
    await runStep('Phone bundles, local doors', () => steps.bundleForPhones({ withVendors: false })),
    await runStep('Phone bundles, vendor doors', () => steps.bundleForPhones({ withVendors: true })),
    await runStep('Phone projects, local doors', () => generatePhoneProjects('local')),
    await runStep('Phone projects, vendor doors', () => generatePhoneProjects('vendor')),
  ];
}
