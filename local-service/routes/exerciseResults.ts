import type { ExerciseResultReply } from 'app/services/content/ExerciseCategoryApi';
import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { FORMS } from 'local-service/data/forms';
import { PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { levelOf, scoreOf } from 'local-service/rules/formSubmissions';
import type { Service } from 'local-service/Service';

const VERDICTS = {
  low: 'Poucos sinais por agora',
  medium: 'Alguns sinais pedem atenção',
  high: 'Vale conversar com alguém',
};
const ADVICE = 'Este teste não é um diagnóstico. Conversar com quem entende do assunto pode ajudar você a se cuidar.';

/** The result of a library test. It exists once its form has been sent, and only for the profile that sent it. */
export function exerciseResultRoutes(server: FastifyInstance, service: Service) {
  server.get('/main/content/exercise/result/interaction/:id', async (request): Promise<ExerciseResultReply> => {
    const profileId = String(requireProfile(request));
    const id = new Fields(request.params).text('id');
    const sent = found(
      service.state.formSubmissions.find(
        ({ hidden }) => hidden.interaction_id === id && hidden.profile_id === profileId,
      ),
      'ExerciseResultNotFound',
    );
    const professionals = Object.values(PROFESSIONALS)
      .filter(({ mainType }) => mainType === 'psychologist')
      .slice(0, 3)
      .map(({ slug, displayName, imageUrl, summary }) => ({ slug, displayName, imageUrl, summary }));
    const entries = [VERDICTS[levelOf(scoreOf(sent))], FORMS[sent.form]?.title, ADVICE, professionals];
    return { result: entries.map((content) => ({ content })) };
  });
}
