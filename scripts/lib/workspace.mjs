import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..', '..');

/** Each `PORT` has the next few ports and a build folder to itself, so several commands can run in one tree. */
export const port = Number(process.env.PORT ?? 4000);
export const buildFolder = path.join(root, '.build', String(port));
export const webBuildFolder = path.join(buildFolder, 'web');
