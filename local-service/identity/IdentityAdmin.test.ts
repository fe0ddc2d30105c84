import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { IdentityAdmin } from './IdentityAdmin';

test('no request sets out on a connection that the emulator may be about to end', async () => {
  const used = new Set<Socket>();
  const emulator = createServer(({ socket }, response) => {
    if (used.has(socket)) return void socket.destroy();
    used.add(socket);
    response.end('{}');
  });
  await new Promise<void>((resolve) => emulator.listen(0, '127.0.0.1', resolve));
  const identity = new IdentityAdmin(`http://127.0.0.1:${(emulator.address() as AddressInfo).port}`);

  await identity.deleteUser('ana');
  // By then the connection is idle.
  await setTimeout(50);
  await identity.deleteUser('bruno');
  expect(used.size).toBe(2);
  emulator.close();
});
