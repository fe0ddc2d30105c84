import type { FastifyInstance } from 'fastify';
import { findCaller } from 'local-service/credentials/findCaller';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { publicRatingsOf } from 'local-service/data/professionalRatings';
import { Fields } from 'local-service/http/Fields';
import { pageOf } from 'local-service/http/pageOf';
import { Refusal } from 'local-service/http/Refusal';
import { paidAppointmentsOf } from 'local-service/rules/appointments';
import { findProfessional } from 'local-service/rules/findProfessional';
import { savePublicRating } from 'local-service/rules/savePublicRating';
import type { Service } from 'local-service/Service';

export function professionalRatingRoutes(server: FastifyInstance, service: Service) {
  const hasHadSession = (userId: string | undefined, professionalId: number) =>
    paidAppointmentsOf(service, userId).some(
      (held) => held.professionalId === professionalId && new Date(held.startsAt) < service.now(),
    );

  server.get('/main/professionals/ratings', async (request) => {
    const { account } = await findCaller(service, request);
    const query = new Fields(request.query);
    const professional = findProfessional(query.number('professionalId'));
    const given = service.state.professionalRatings.filter(({ professionalId }) => professionalId === professional.id);
    const own = given.find(({ userId }) => userId === account?.userId);
    const described = given
      .filter(({ comment }) => comment !== '')
      .map(({ userId, professionalId, ...rating }) => ({
        ...rating,
        profile: { displayName: service.findAccountById(userId)?.profile.displayName },
      }));
    const { data, total } = pageOf([...described, ...publicRatingsOf(professional, service.now())], query, 30);
    return {
      ratings: data,
      total,
      canSaveOrUpdate: hasHadSession(account?.userId, professional.id),
      buttonCta: own ? 'Editar avaliação' : 'Avaliar',
      actualClientRating: own && { value: own.value, comment: own.comment },
    };
  });

  server.put('/main/professionals/:id/rate', async (request) => {
    const { userId } = await requireAccount(service, request);
    const { id: professionalId } = findProfessional(new Fields(request.params).text('id'));
    if (!hasHadSession(userId, professionalId)) {
      throw new Refusal(422, 'NoSessionToRate', 'Você pode avaliar depois da primeira sessão.');
    }
    const body = new Fields(request.body);
    const value = body.number('rate');
    if (![1, 2, 3, 4, 5].includes(value)) throw new Refusal(400, 'InvalidRate', 'Escolha de 1 a 5 estrelas.');
    savePublicRating(service, { userId, professionalId, value, comment: body.text('comment') });
    return {};
  });
}
