import { spawn } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { createInterface } from 'node:readline';
import { assertPortFree } from 'local-service/ports/assertPortFree';
import { PortTakenError } from 'local-service/ports/PortTakenError';
import { PROJECT_ID } from './PROJECT_ID';

const HOST = '127.0.0.1';
const START_LIMIT_MS = 90_000;

/** Called with one line for each text message and e-mail that the real provider would have sent. */
export type OnMessage = (message: string) => void;

export interface IEmulator {
  url: string;
  stop(): Promise<void>;
}

/** Runs the official identity emulator on `port` and the next two, for this machine alone. */
export async function startEmulator(port: number, onMessage?: OnMessage): Promise<IEmulator> {
  for (const offset of [0, 1, 2]) await assertPortFree(port + offset, HOST);
  const folder = await writeSettings(port);
  const child = spawnEmulator(folder);
  const ended = new Promise<void>((resolve) => child.once('close', () => resolve()));
  const stop = async () => {
    child.kill('SIGKILL');
    await ended;
    await rm(folder, { recursive: true, force: true, maxRetries: 3 });
  };

  const output: string[] = [];
  const limit = setTimeout(() => child.kill('SIGKILL'), START_LIMIT_MS);
  const isReady = await new Promise<boolean>((resolve) => {
    ended.then(() => resolve(false));
    for (const input of [child.stdout, child.stderr].filter((stream) => stream !== null)) {
      createInterface({ input }).on('line', (line) => {
        output.push(line);
        if (line.includes('All emulators ready')) resolve(true);
        const message = messageIn(line);
        if (message) onMessage?.(message);
      });
    }
  });
  clearTimeout(limit);

  if (isReady) return { url: `http://${HOST}:${port}`, stop };
  await stop();
  throw explainFailure(output.join('\n'));
}

function messageIn(line: string): string | undefined {
  const [, phoneNumber, code] = /phone number (\+\d+), use the code (\d+)/.exec(line) ?? [];
  if (code) return `Text message for ${phoneNumber}: your code is ${code}`;
  const [, email, link] = /verify the email address (\S+), follow this link: (\S+)/.exec(line) ?? [];
  return link && `E-mail for ${email}: confirm your address at ${link}`;
}

async function writeSettings(port: number): Promise<string> {
  const folder = await mkdtemp(path.join(tmpdir(), 'velmori-identity-'));
  const emulators = {
    auth: { host: HOST, port },
    hub: { host: HOST, port: port + 1 },
    logging: { host: HOST, port: port + 2 },
    ui: { enabled: false },
  };
  await writeFile(path.join(folder, 'firebase.json'), JSON.stringify({ emulators }));
  return folder;
}

function spawnEmulator(folder: string) {
  const tool = require.resolve('firebase-tools/lib/bin/firebase.js');
  const watcher = path.join(__dirname, 'endWithParent.cjs');
  const command = ['emulators:start', '--only', 'auth', '--project', PROJECT_ID];
  return spawn(process.execPath, ['--require', watcher, tool, ...command], {
    cwd: folder,
    // Folders of its own keep the emulator apart from other emulators and from the developer's login.
    env: {
      ...process.env,
      CI: '1',
      FORCE_COLOR: '0',
      NODE_OPTIONS: '',
      TMPDIR: folder,
      TEMP: folder,
      XDG_CONFIG_HOME: folder,
    },
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
  });
}

function explainFailure(output: string): Error {
  const [, takenPort] = /Port (\d+) is not open/.exec(output) ?? [];
  if (takenPort) return new PortTakenError(Number(takenPort));
  return new Error(`The identity emulator did not start:\n${output}`);
}
