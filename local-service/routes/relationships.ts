import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { createBookmark } from 'local-service/data/relationships';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { findProfessional } from 'local-service/rules/findProfessional';
import type { Service } from 'local-service/Service';

const BASE = '/services/customer/v1/relationship';

export function relationshipRoutes(server: FastifyInstance, service: Service) {
  const relationshipsOf = (userId: string) => service.state.relationships.filter((held) => held.userId === userId);

  server.get(BASE, async (request) => ({ data: relationshipsOf((await requireAccount(service, request)).userId) }));

  server.post(`${BASE}/bookmark`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const targetId = new Fields(request.body).number('targetUserId');
    const held = relationshipsOf(userId).find(({ targetUserId }) => targetUserId === targetId);
    if (held) return { data: held };
    const professional = findProfessional(targetId);
    const bookmark = createBookmark(service.nextId(), userId, professional, service.now().toISOString());
    service.state.relationships.push(bookmark);
    return { data: bookmark };
  });

  server.delete(`${BASE}/bookmark/:id`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const wantedId = new Fields(request.params).number('id');
    const bookmark = found(
      relationshipsOf(userId).find(({ id }) => id === wantedId),
      'RelationshipNotFound',
    );
    service.state.relationships = service.state.relationships.filter((held) => held !== bookmark);
    return { success: true };
  });
}
