import type { Identifier } from 'app/services/Identifier';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { loadInvitation } from 'app/store/reception/loadInvitation';
import { useEffect, useEffectEvent } from 'react';

interface BookedSession {
  id: Identifier;
  /** The server offers the questions once a session is paid. */
  status?: string;
}

/**
 * The ids of those sessions whose first questions can be answered now. The last known answer shows at once, while the
 * server is asked again.
 */
export function useReceptionInvitations(sessions: BookedSession[]): Identifier[] {
  const dispatch = useAppDispatch();
  const { invitations, completedIds } = useAppSelector(({ reception }) => reception);
  const subject = sessions.map(({ id, status }) => `${id} ${status}`).join();

  const askForAll = useEffectEvent(() => {
    for (const { id } of sessions) void dispatch(loadInvitation(id));
  });
  useEffect(() => askForAll(), [subject]);

  return sessions.flatMap(({ id }) => (invitations[id] && !completedIds.includes(String(id)) ? [id] : []));
}
