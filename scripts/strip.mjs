// Builds the app and takes the strip of screens that the README shows.
import { runCommand } from './lib/command.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { requireFreePorts } from './lib/ports.mjs';
import { startTypeScript } from './lib/processes.mjs';
import { buildForBrowser, runStep } from './lib/steps.mjs';
import { port, webBuildFolder } from './lib/workspace.mjs';

await runCommand(async () => {
  await requireFreePorts(port, port + 3);
  await installWhatIsMissing();
  if ((await runStep('Browser build', buildForBrowser)).failed) return false;

  const env = { PORT: String(port), TZ: 'America/Sao_Paulo' };
  const { code } = await startTypeScript('docs/makeStrip.ts', [webBuildFolder], { env }).ended;
  return code === 0;
});
