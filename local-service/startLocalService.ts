import { buildServer } from './buildServer';
import { IdentityAdmin } from './identity/IdentityAdmin';
import { type OnMessage, startEmulator } from './identity/startEmulator';
import { assertPortFree } from './ports/assertPortFree';
import { Service } from './Service';

interface ILocalServiceOptions {
  /** The identity emulator takes the three ports after it. */
  port: number;
  host?: string;
  /** The folder of the exported browser build, served at "/". */
  webBuild?: string;
  onMessage?: OnMessage;
}

interface ILocalService {
  url: string;
  stop(): Promise<void>;
}

export async function startLocalService(options: ILocalServiceOptions): Promise<ILocalService> {
  const { port, host = '127.0.0.1', webBuild, onMessage } = options;
  await assertPortFree(port, host);
  const emulator = await startEmulator(port + 1, onMessage);
  try {
    const service = new Service(new IdentityAdmin(emulator.url));
    await service.reset();
    const server = buildServer(service, webBuild);
    await server.listen({ port, host });
    return {
      url: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${port}`,
      async stop() {
        await Promise.all([server.close(), emulator.stop()]);
      },
    };
  } catch (error) {
    await emulator.stop();
    throw error;
  }
}
