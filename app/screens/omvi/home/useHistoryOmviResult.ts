import { useRequest } from 'app/components/requests/useRequest';
import { NavigationService } from 'app/navigation/NavigationService';
import { OmviRoutes } from 'app/navigation/routes/omvi';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { random } from 'app/platform/random';
import type { OmviResult } from 'app/services/omvi/OmviResult';
import { OmviService } from 'app/services/omvi/OmviService';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { OmviActionCreator } from 'app/store/omvi/OmviActionCreator';
import { useEffect, useEffectEvent } from 'react';
import { OmviSurveyATs } from '../OmviSurveyATs';
import { openActiveJourney } from '../openActiveJourney';
import { formatOmviResultResponseToAction, OmviBlockedResultActions } from '../rules/formatOmviResultResponseToAction';

/** Looks for a past result and leads to it. A search that fails ends like one that finds nothing. */
export function useHistoryOmviResult(trackerParams: TrackerParams) {
  const dispatch = useAppDispatch();
  const whenInFront = useWhenInFront();
  const { data, isLoading } = useRequest(() => OmviService.getLastOmviResult(), [], { scope: 'useHistoryOmviResult' });
  const pastResult = data?.general || data?.resultBlocked ? data : undefined;

  function leadTo(result: OmviResult) {
    const blockedResultAction = formatOmviResultResponseToAction(result);
    if (blockedResultAction === OmviBlockedResultActions.GoToActiveJourney) return void dispatch(openActiveJourney());

    const responseId = result.formToken || random.uuid();
    dispatch(OmviActionCreator.setDataResult({ responseId, data: result, blockedResultAction }));
    OmviSurveyATs.redirectToResultWithHistory();
    NavigationService.replaceNested(OmviRoutes.Main, OmviRoutes.Result, { responseId, ...trackerParams });
  }
  const onFound = useEffectEvent((result: OmviResult) => whenInFront(() => leadTo(result)));
  useEffect(() => {
    if (pastResult) onFound(pastResult);
  }, [pastResult]);

  return { loading: isLoading || Boolean(pastResult) };
}
