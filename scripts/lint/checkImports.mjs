import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../lib/workspace.mjs';
import { objectionTo } from './layers.mjs';

const BUNDLED_FOLDERS = ['app', 'mobile-ui'];
const IMPORT = /(?:^(?:import|export)\s[^;'"]*?from\s|^import\s|\b(?:require|import)\()'([^']+)'/gm;

const isAppCode = (file) => /\.tsx?$/.test(file) && !/\.test\.|\/test-support\//.test(file);

/** One line for each import that the table of layers forbids. `folders` narrows what is read. */
export function checkImports(folders = []) {
  return readdirSync(root)
    .filter((folder) => BUNDLED_FOLDERS.includes(folder))
    .flatMap(filesIn)
    .filter((file) => isAppCode(file) && (folders.length === 0 || folders.some((folder) => file.startsWith(folder))))
    .flatMap(objectionsIn);
}

function filesIn(folder) {
  const files = readdirSync(path.join(root, folder), { recursive: true });
  return files.map((file) => path.posix.join(folder, ...file.split(path.sep)));
}

function objectionsIn(file) {
  const imports = [...readFileSync(path.join(root, file), 'utf8').matchAll(IMPORT)];
  return imports.flatMap(([statement, request]) => {
    const target = request.startsWith('.') ? path.posix.join(path.posix.dirname(file), request) : request;
    const objection = objectionTo(file, target, { isTypeOnly: statement.startsWith('import type') });
    return objection ? [`${file} may not import '${request}': ${objection}.`] : [];
  });
}
