import { LoggerService } from 'app/config/logging/LoggerService';
import type { Identifier } from 'app/services/Identifier';
import { ReceptionService } from 'app/services/reception/ReceptionService';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { ReceptionActionCreator } from 'app/store/reception/ReceptionActionCreator';
import { latestWins } from 'app/utils/latestWins';
import { useEffect, useEffectEvent, useState } from 'react';

/** Whether to invite the person to the questions about this appointment. False until the server has said yes. */
export function useCanAnswerReception(appointmentId: Identifier): boolean {
  const dispatch = useAppDispatch();
  const isCompleted = useAppSelector((state) => state.reception.isCompleted);
  const [requests] = useState(latestWins);
  const [answerableId, setAnswerableId] = useState<Identifier>();
  const canAnswer = answerableId === appointmentId;

  const ask = useEffectEvent(async (id: Identifier) => {
    const request = requests.next();
    setAnswerableId(undefined);
    try {
      const reply = await ReceptionService.canAnswer(id);
      if (reply?.canRegisterTriage && !request.aborted) setAnswerableId(id);
    } catch (error) {
      LoggerService.error(error, { scope: 'useCanAnswerReception', appointmentId: id });
    }
  });

  useEffect(() => {
    dispatch(ReceptionActionCreator.setCompleteReception(false));
    ask(appointmentId);
    return requests.cancel;
  }, [appointmentId, dispatch, requests]);

  // The flag is one for all appointments, and the next invitation to be drawn clears it: an old yes must not outlast it.
  const askAgain = useEffectEvent(() => canAnswer && ask(appointmentId));
  useEffect(() => {
    if (isCompleted) askAgain();
  }, [isCompleted]);

  return canAnswer && !isCompleted;
}
