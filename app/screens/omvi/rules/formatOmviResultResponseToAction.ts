import type { OmviResult } from 'app/services/omvi/OmviResult';

export const OmviBlockedResultActions = {
  GoToActiveJourney: 'GO_TO_ACTIVE_JOURNEY',
  CreateOuContinueJourneyModal: 'CREATE_OR_CONTINUE_JOURNEY_MODAL',
  CrateJourney: 'CREATE_JOURNEY',
} as const;

/** What happens instead of showing a blocked result; `null` for a result that is shown. */
export function formatOmviResultResponseToAction(result?: OmviResult | null) {
  if (!result?.resultBlocked) return null;
  if (!result.formToken) return OmviBlockedResultActions.GoToActiveJourney;
  if (result.isDifferentOmviOfActiveJourney) return OmviBlockedResultActions.CreateOuContinueJourneyModal;
  return result.hasActiveJourney ? OmviBlockedResultActions.GoToActiveJourney : OmviBlockedResultActions.CrateJourney;
}
