import { spawn, spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { root } from './workspace.mjs';

const isWindows = process.platform === 'win32';
const GRACE_MS = 5000;
const running = new Map();
let isStopping = false;

/** Starts a program. `ended` gives its exit code and, when it ran `quiet`, what it printed. */
export function start(program, args, options = {}) {
  const { cwd = root, env = {}, quiet = false, interactive = false, shell = false } = options;
  // A program in a process group of its own can be ended together with its children. An interactive one stays in this
  // process's group, since no other may read the keyboard.
  const ownsGroup = !isWindows && !interactive;
  const child = spawn(program, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: [interactive ? 'inherit' : 'ignore', ...Array(2).fill(quiet ? 'pipe' : 'inherit')],
    detached: ownsGroup,
    shell,
  });

  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.on('data', (chunk) => {
      output += chunk;
    });
  }

  const closed = new Promise((resolve) => {
    child.on('error', (error) => resolve({ code: 1, output: error.message }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  }).finally(() => running.delete(child));

  running.set(child, { closed, ownsGroup });
  // After Ctrl+C a command neither goes on with its next step nor calls this one a failure.
  return { ended: closed.then((result) => (isStopping ? new Promise(() => {}) : result)) };
}

/** Starts the command-line tool of an installed package with this Node, so that no shell stands in between. */
export function startTool(packageName, args, options) {
  const folder = path.join(root, 'node_modules', packageName);
  const { bin } = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
  const entry = typeof bin === 'string' ? bin : Object.values(bin)[0];
  return start(process.execPath, [path.join(folder, entry), ...args], options);
}

export function startTypeScript(file, args, options) {
  return start(process.execPath, ['--import', 'tsx', file, ...args], options);
}

export async function stopAll() {
  isStopping = true;
  const everyEnd = Promise.all([...running.values()].map(({ closed }) => closed));
  signalAll('SIGTERM');
  await Promise.race([everyEnd, delay(GRACE_MS)]);
  signalAll('SIGKILL');
}

function signalAll(signal) {
  for (const [child, { ownsGroup }] of running) {
    try {
      if (isWindows) spawnSync('taskkill', ['/pid', String(child.pid), '/t', '/f']);
      else process.kill(ownsGroup ? -child.pid : child.pid, signal);
    } catch (error) {
      if (error.code !== 'ESRCH') throw error;
    }
  }
}
