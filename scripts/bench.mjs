// Builds the app and an empty one, and measures them side by side. `--save` writes the figures into bench/README.md.
import path from 'node:path';
import { runCommand } from './lib/command.mjs';
import { exportApp, exportForBrowser } from './lib/expo.mjs';
import { installWhatIsMissing } from './lib/install.mjs';
import { requireFreePorts } from './lib/ports.mjs';
import { startTypeScript } from './lib/processes.mjs';
import { buildForBrowser, runStep } from './lib/steps.mjs';
import { port, root, webBuildFolder } from './lib/workspace.mjs';

const emptyApp = path.join(root, 'bench', 'empty-app');
const emptyBuild = path.join(emptyApp, '.build', String(port), 'default');
const tunedBuild = path.join(emptyApp, '.build', String(port), 'tuned');

const builds = {
  'Browser build': buildForBrowser,
  "Empty app, Expo's settings": () => exportApp(['web'], emptyBuild, { project: emptyApp }),
  'Empty app, our settings': () => exportForBrowser(tunedBuild, emptyApp),
};

await runCommand(async () => {
  await requireFreePorts(port, port + 3);
  await installWhatIsMissing();
  for (const [name, build] of Object.entries(builds)) {
    if ((await runStep(name, build)).failed) return false;
  }

  const args = [webBuildFolder, emptyBuild, tunedBuild, ...process.argv.slice(2)];
  const env = { PORT: String(port), TZ: 'America/Sao_Paulo' };
  const { code } = await startTypeScript('bench/main.ts', args, { env }).ended;
  return code === 0;
});
