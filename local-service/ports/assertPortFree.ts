import { createServer } from 'node:net';
import { PortTakenError } from './PortTakenError';

export function assertPortFree(port: number, host: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once('error', (error: NodeJS.ErrnoException) => {
      reject(error.code === 'EADDRINUSE' ? new PortTakenError(port) : error);
    });
    probe.listen(port, host, () => probe.close(() => resolve()));
  });
}
