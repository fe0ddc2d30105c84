import type { FastifyInstance } from 'fastify';
import type { Service } from 'local-service/Service';

/** Stands in for the remote configuration and the flag proxy. */
export function configurationRoutes(server: FastifyInstance, service: Service) {
  // For every other key, the app's built-in default holds.
  server.get('/remote-config', async () => service.state.remoteConfig);

  // The app's own flags come from the remote configuration, so the proxy has none to report.
  server.post('/flag-proxy', async () => ({ toggles: [] }));
  server.post('/flag-proxy/client/metrics', async () => ({}));
}
