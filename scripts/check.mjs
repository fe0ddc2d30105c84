// The quick checks: types, lint and the unit tests of what changed, or of the folders that are named.
import { testsOfChanges } from './lib/changes.mjs';
import { Problem, runCommand } from './lib/command.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { checkTypes, lint, runStep, runUnitTests, summarize } from './lib/steps.mjs';

const folders = process.argv.slice(2).map((folder) => folder.replace(/^\.\//, ''));

await runCommand(async () => {
  if (process.env.PORT && folders.length === 0) {
    throw new Problem(
      'With a PORT of your own, others may work in this tree too. Name what to check: npm run check -- app/screens/search',
    );
  }
  await installWhatIsMissing();
  return summarize([
    await runStep('Types', () => checkTypes(folders)),
    await runStep('Lint', () => lint(folders)),
    await runStep('Unit tests', () =>
      runUnitTests([...(folders.length > 0 ? folders : testsOfChanges()), '--passWithNoTests']),
    ),
  ]);
});
