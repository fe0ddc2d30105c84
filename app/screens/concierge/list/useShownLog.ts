import { TYPING_PAUSE_MS } from 'app/components/bot/LoadingBalloon';
import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { wordsOf } from 'app/screens/concierge/balloon/balloonRules';
import type { ContextFlowMessage, PendingAnswer } from 'app/services/context-flow/ContextFlowMessage';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Follows the log at once, except for new messages at its end: before these, the bot seems to type for a moment. Phones
 * read them out, since the button that was pressed to answer is gone.
 */
export function useShownLog(log: ContextFlowMessage[], pending: PendingAnswer | null) {
  const [shown, setShown] = useState({ log, pending, enteringCount: 0 });
  const [shownId, newestId] = [shown.log.at(-1)?.id, log.at(-1)?.id];
  const isTyping = shownId !== undefined && newestId !== undefined && shownId !== newestId;

  if (!isTyping && (shown.log !== log || shown.pending !== pending)) setShown({ log, pending, enteringCount: 0 });

  const showNewMessages = useEffectEvent(() => {
    const place = log.findIndex(({ id }) => id === shownId);
    setShown({ log, pending, enteringCount: place < 0 ? 0 : log.length - 1 - place });
  });
  useEffect(() => {
    if (!isTyping) return;
    const pause = setTimeout(showNewMessages, TYPING_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [isTyping]);

  const entering = shown.log.slice(shown.log.length - shown.enteringCount);
  useAnnouncement(...entering.flatMap(wordsOf));

  return { ...shown, isTyping };
}
