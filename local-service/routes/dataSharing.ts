import type { DataSharingPermissions } from 'app/services/data-sharing/dataSharingApi';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { RECORD_KINDS } from 'local-service/data/sharedRecords';
import { Fields } from 'local-service/http/Fields';
import { findProfessional } from 'local-service/rules/findProfessional';
import type { Service } from 'local-service/Service';

const PATH = '/main/profile/sharedPermission/:professionalId';

export function dataSharingRoutes(server: FastifyInstance, service: Service) {
  async function pairOf(request: FastifyRequest): Promise<string> {
    const { userId } = await requireAccount(service, request);
    return `${userId} ${findProfessional(new Fields(request.params).text('professionalId')).id}`;
  }

  function describe(pair: string): DataSharingPermissions {
    const shared = service.state.sharedKindsByPair.get(pair);
    return {
      hasPermission: shared ? shared.length > 0 : null,
      sharedPermissions: RECORD_KINDS.map((permission) => ({
        permission,
        hasPermission: shared?.includes(Number(permission.id)) ?? false,
      })),
    };
  }

  server.get(PATH, async (request) => describe(await pairOf(request)));

  server.put(PATH, async (request) => {
    const pair = await pairOf(request);
    const shared = new Fields(request.body)
      .list('sharedPermissions')
      .map((entry) => new Fields(entry))
      .filter((entry) => entry.flag('hasPermission'))
      .map((entry) => entry.number('contentSharePermissionId'));
    service.state.sharedKindsByPair.set(pair, shared);
    return describe(pair);
  });
}
