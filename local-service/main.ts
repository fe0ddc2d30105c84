import { PortTakenError } from './ports/PortTakenError';
import { startLocalService } from './startLocalService';

async function main() {
  const service = await startLocalService({
    port: Number(process.env.PORT || 4000),
    host: process.env.HOST || undefined,
    webBuild: process.env.WEB_BUILD || undefined,
    onMessage: console.log,
  });
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => service.stop().then(() => process.exit(0)));
  }
  console.log(`Local service ready at ${service.url}`);
}

main().catch((error: unknown) => {
  console.error(error instanceof PortTakenError ? error.message : error);
  process.exit(1);
});
