import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { PlayerController } from 'app/components/content/PlayerController';
import { usePostSessionRatingAction } from 'app/components/session-rating/usePostSessionRatingAction';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { isUrgentCare } from 'app/navigation/inFront';
import { useCurrentRoute } from 'app/navigation/useCurrentRoute';
import type {
  VideoConferenceEvent,
  VideoConferenceImplementation,
} from 'app/platform/video-call/VideoConferenceImplementation';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useEffectEvent } from 'react';
import { VideoConferenceAT } from './VideoConferenceAT';
import { VideoConferenceInterface } from './VideoConferenceInterface';

const START_ALERT = 'VideoConference-start-error';

/** Tracks a call, tells why one could not start, and hands an ended one over to the rating. */
export function useConferenceEvents(bridge: VideoConferenceImplementation): void {
  const t = useTranslation('UTILS');
  const dispatch = useAppDispatch();
  const alert = useActionAlert();
  const { getLastSessionRating, requestOpenRatingAlert } = usePostSessionRatingAction();
  const userId = useAppSelector(sessionSelectorUserId);
  const route = useCurrentRoute();
  const isInUrgentCare = isUrgentCare(route);

  const onEvent = useEffectEvent((event: VideoConferenceEvent, roomId: string) => {
    LoggerService.debug('[JitsiMeet]:', event.type);
    if (event.type === 'conference-will-join') PlayerController.stop();
    if (event.type === 'conference-joined') {
      VideoConferenceAT.joined(roomId);
      getLastSessionRating(roomId, FROM_TYPE.PostSessionRating);
    }
    if (event.type === 'ready-to-close') {
      VideoConferenceAT.stopped(roomId);
      requestOpenRatingAlert(roomId);
      // The home still shows this session as the next one.
      dispatch(DashboardThunks.load(true));
    }
    if (event.type === 'conference-start-error') {
      const { error } = event.data;
      const title = t(error.type === 'alert' ? 'ALERT' : 'ERROR');
      const notice = { belongsTo: 'person', title, body: error.message } as const;
      // An alert would lie over the help lines.
      if (isInUrgentCare) toasts.present({ ...notice, status: 'info' });
      else alert.show({ ...notice, testID: START_ALERT, mode: 'alert', primaryButtonText: t('OK') });
      LoggerService.error(error, { scope: 'VideoConference.start', roomId });
    }
  });

  useEffect(() => bridge.addEventListener((event, { roomId }) => onEvent(event, roomId)), [bridge]);

  // A call must not stay open for the next person who signs in.
  useEffect(() => {
    if (!userId) return;
    return () => {
      VideoConferenceInterface.giveUpStart();
      bridge.abandon();
    };
  }, [bridge, userId]);

  // The alert that tells why a session can't be entered doesn't follow the person to the next screen.
  const dropNotice = useEffectEvent(() => alert.hideThese([START_ALERT]));
  useEffect(() => () => dropNotice(), [route]);

  // A person who opens urgent care needs that first, even during a session.
  useEffect(() => {
    if (isInUrgentCare) VideoConferenceInterface.giveWay();
  }, [isInUrgentCare]);
}
