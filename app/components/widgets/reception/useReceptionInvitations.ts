import { useRequest } from 'app/components/requests/useRequest';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useSteadyInSight } from 'app/hooks/useSteadyInSight';
import type { Identifier } from 'app/services/Identifier';
import { ReceptionService } from 'app/services/reception/ReceptionService';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

interface BookedSession {
  id: Identifier;
  /** The server offers the questions once a session is paid. */
  status?: string;
}

/**
 * Those of the sessions that invite to their first questions. Undefined while a screen should wait for it: an invitation
 * that came in later would push away what the person is about to press.
 */
export function useReceptionInvitations(sessions: BookedSession[]): Identifier[] | undefined {
  const completedIds = useAppSelector(({ reception }) => reception.completedIds);
  const ids = sessions.map(({ id }) => id);
  const subject = sessions.map(({ id, status }) => `${id} ${status}`).join();
  const { data, isLoading } = useRequest(() => findInvited(ids), [subject], { scope: 'useReceptionInvitations' });
  const invited = useSteadyInSight(data ?? [], !isLoading, subject);
  return invited?.filter((id) => !completedIds.includes(String(id)));
}

async function findInvited(ids: Identifier[]): Promise<Identifier[]> {
  const answers = await Promise.all(ids.map(mayAnswer));
  return ids.filter((_id, index) => answers[index]);
}

function mayAnswer(appointmentId: Identifier): Promise<boolean> {
  return ReceptionService.canAnswer(appointmentId).then(
    (reply) => Boolean(reply?.canRegisterTriage),
    (error) => {
      LoggerService.error(error, { scope: 'useReceptionInvitations', appointmentId });
      return false;
    },
  );
}
