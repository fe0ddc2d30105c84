import type { Subscription } from 'app/services/account/Subscription';

export type CorporateCardState =
  | 'none'
  | 'error'
  | 'postActivation'
  // The following belong to the card that adds a plan.
  | 'askForActivation'
  | 'planCode'
  | 'planCodeError'
  | 'moreInfo'
  | 'postMoreInfo';

export interface ICorporateCardProps {
  subscription?: Subscription;
  startingState?: CorporateCardState;
  reloadSubscriptions?: () => void;
  cancelSubscription?: (subscription: Subscription) => void;
  isCancelling?: boolean;
  scrollToTop?: () => void;
  /** Lets a plan with coordinated care be cancelled too. */
  forceShowCancelButton?: boolean;
  testID?: string;
}
