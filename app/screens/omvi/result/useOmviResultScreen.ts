import { useIsFocused } from '@react-navigation/native';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { NavigationService } from 'app/navigation/NavigationService';
import { OmviRoutes } from 'app/navigation/routes/omvi';
import { useTrackerRouteParams } from 'app/navigation/tracker-params/useTrackerRouteParams';
import { useEffect, useEffectEvent } from 'react';
import { useExperimentStartButtonFixed } from '../journey/useExperimentStartButtonFixed';
import { useJourneyCreation } from '../journey/useJourneyCreation';
import { useModalReplaceJourney } from '../journey/useModalReplaceJourney';
import { OmviSurveyATs } from '../OmviSurveyATs';
import { OmviBlockedResultActions } from '../rules/formatOmviResultResponseToAction';
import { useOmviResult } from './useOmviResult';

export function useOmviResultScreen() {
  const { responseId, trackerParams } = useTrackerRouteParams<typeof OmviRoutes.Result>();
  const isFocused = useIsFocused();
  const result = useOmviResult(responseId);
  const { data, loading, blockedResultAction, navigateToActiveJourney } = result;
  const experiment = useExperimentStartButtonFixed(data, loading);
  const creation = useJourneyCreation({
    formToken: result.responseId,
    trackerParams,
    completeExperimentStartFixed: experiment.completeExperimentStartFixed,
    onCreated() {
      result.forgetStored();
      result.updateDashboard();
    },
  });
  const askToReplaceJourney = useModalReplaceJourney({
    responseId: result.responseId,
    startJourney: creation.handleStartJourney,
    onContinued: result.forgetStored,
  });

  function runBlockedAction() {
    if (blockedResultAction === OmviBlockedResultActions.CrateJourney) creation.handleStartJourney();
    if (blockedResultAction === OmviBlockedResultActions.CreateOuContinueJourneyModal) askToReplaceJourney(false);
  }
  const onBlocked = useEffectEvent(() => creation.status === 'idle' && runBlockedAction());
  useEffect(() => {
    if (blockedResultAction && isFocused) onBlocked();
  }, [blockedResultAction, isFocused]);

  function handleContinueJourney() {
    if (data?.isDifferentOmviOfActiveJourney) return askToReplaceJourney();
    OmviSurveyATs.clickContinueJourney({ ...trackerParams, from: FROM_TYPE.OmviResult });
    navigateToActiveJourney();
  }

  function handleRedoOmvi() {
    OmviSurveyATs.clickRedoOmvi();
    NavigationService.navigate(OmviRoutes.Survey, {}, true);
  }

  // The figures of a blocked result are never shown, so without its journey only an error is left.
  const isStuck = Boolean(blockedResultAction) && creation.status === 'dismissed';
  const error = result.error || isStuck;

  return {
    data,
    isLoading: !error && (loading || Boolean(blockedResultAction)),
    error,
    retry: isStuck ? runBlockedAction : result.getOmviResult,
    variant: experiment.variant,
    hidesInlineButton: experiment.isFixedButtonVariant,
    hidesFixedButton: loading || error || experiment.isOldButtonVariant,
    journeyButton: {
      hasActiveJourney: data?.hasActiveJourney,
      trackerParams,
      onClickStartJourney: () => creation.handleStartJourney(),
      onClickContinueJourney: handleContinueJourney,
    },
    creation,
    navigateToActiveJourney,
    handleRedoOmvi,
  };
}
