import { createServer } from 'node:net';
import { setTimeout as delay } from 'node:timers/promises';
import { Problem } from './command.mjs';

export async function requireFreePorts(first, last) {
  for (let port = first; port <= last; port++) {
    if (!(await isFree(port))) {
      throw new Problem(
        `Port ${port} is taken. Stop what uses it, or put PORT=${first + 100} in front of the command.`,
      );
    }
  }
}

export async function waitForAnswer(name, url, seconds) {
  const deadline = Date.now() + seconds * 1000;
  while (Date.now() < deadline) {
    const hasAnswered = await fetch(url).then(Boolean, () => false);
    if (hasAnswered) return;
    await delay(250);
  }
  throw new Problem(`${name} did not answer within ${seconds} seconds.`);
}

function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(false))
      .listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });
}
