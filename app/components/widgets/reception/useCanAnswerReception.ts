import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import { ReceptionService } from 'app/services/reception/ReceptionService';
import { useAppSelector } from 'app/store/hooks/useAppSelector';

/** Whether to invite the person to the questions about this appointment. False until the server has said yes. */
export function useCanAnswerReception(appointmentId: Identifier): boolean {
  const isCompleted = useAppSelector(({ reception }) => reception.completedIds.includes(String(appointmentId)));
  const { data } = useRequest(() => ReceptionService.canAnswer(appointmentId), [appointmentId], {
    scope: 'useCanAnswerReception',
  });
  return Boolean(data?.canRegisterTriage) && !isCompleted;
}
