import { ChatNavigationFrom } from 'app/components/chat/ChatNavigationFrom';
import { useRequest } from 'app/components/requests/useRequest';
import type { ChatRoutes } from 'app/navigation/routes/chat';
import { useRouteParams } from 'app/navigation/useRouteParams';
import type { ChatProfessional } from 'app/services/chat/ChatUser';
import type { Identifier } from 'app/services/Identifier';
import { ProfessionalService } from 'app/services/professionals/ProfessionalService';

/** The professional of the route: as the caller gave them, or fetched by id. */
export function useChatProfessional() {
  const {
    professional: given,
    professionalId = '',
    automaticMessage,
    from,
  } = useRouteParams<typeof ChatRoutes.ChatWithProfessional>();
  // A link can bring `professional` only as a text, which has no id.
  const known = given?.id === undefined ? undefined : toChatProfessional(given.id, given.name, given.photoUrl);
  const fetched = useRequest(() => fetchProfessional(professionalId), [professionalId], {
    scope: 'useChatProfessional',
    enabled: !known && professionalId !== '',
  });

  const professional = known ?? fetched.data;
  return {
    professional,
    isError: !professional && (Boolean(fetched.error) || professionalId === ''),
    getProfessionalId: professionalId === '' ? undefined : fetched.reload,
    // A link must not put words into somebody's mouth: only the app's own screens pass the professional whole.
    automaticMessage: known && automaticMessage,
    openFrom: from ?? ChatNavigationFrom.DeepLink,
  };
}

async function fetchProfessional(professionalId: Identifier): Promise<ChatProfessional> {
  const { id, displayName, imageUrl } = await ProfessionalService.getById(professionalId);
  return toChatProfessional(id, displayName, imageUrl);
}

/** The id is always a text here, or one pair of people would get two conversations. */
function toChatProfessional(id: Identifier, name = '', photoUrl?: string | null): ChatProfessional {
  return { id: String(id), name, photoUrl: photoUrl ?? undefined };
}
