import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { Problem } from './command.mjs';
import { start } from './processes.mjs';
import { root } from './workspace.mjs';

const readManifest = (folder) => JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));

/** Makes sure that Node is recent enough and that every package is there in its pinned version. */
export async function installWhatIsMissing() {
  const { engines, dependencies, devDependencies } = readManifest(root);
  requireNode(engines.node.replace('>=', ''));

  if (Object.entries({ ...dependencies, ...devDependencies }).every(isInstalled)) return;

  console.log('Installing the packages. The first time this takes a few minutes…');
  const verb = existsSync(path.join(root, 'node_modules')) ? 'install' : 'ci';
  // No package needs its install script, and some of those would download or compile for minutes.
  const { code } = await start(`npm ${verb} --ignore-scripts --loglevel=error`, [], { shell: true }).ended;
  if (code !== 0)
    throw new Problem('The packages could not be installed. Check npm and the connection, then try again.');
}

function isInstalled([name, version]) {
  const folder = path.join(root, 'node_modules', name);
  return existsSync(path.join(folder, 'package.json')) && readManifest(folder).version === version;
}

function requireNode(minimum) {
  if (process.versions.node.localeCompare(minimum, 'en', { numeric: true }) < 0) {
    throw new Problem(`This project needs Node ${minimum} or newer; this is Node ${process.versions.node}.`);
  }
}
