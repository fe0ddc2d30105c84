import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

function trackersOf(subscope: string, item: string) {
  return (interaction: string) => createActionTracker({ scope: SCOPE_TYPE.Payment, subscope, item, interaction });
}

const cart = trackersOf(SUBSCOPE_TYPE.Checkout, ITEM_TYPE.Cart);
const suggestion = trackersOf(SUBSCOPE_TYPE.Checkout, ITEM_TYPE.Nudge);
const timer = trackersOf(SUBSCOPE_TYPE.Checkout, ITEM_TYPE.Timer);
const success = trackersOf(SUBSCOPE_TYPE.Screen, ITEM_TYPE.User);
const pix = trackersOf(SUBSCOPE_TYPE.Screen, ITEM_TYPE.Pix);
const billing = trackersOf(SUBSCOPE_TYPE.FiscalModal, ITEM_TYPE.User);

export const CheckoutAT = {
  paid: cart(INTERACTION_TYPE.Paid),
  beginsSession: cart(INTERACTION_TYPE.AddedSession),
  beginsPlan: cart(INTERACTION_TYPE.AddedPlan),
  invalid: cart(INTERACTION_TYPE.Invalid),
  paymentFailure: cart(INTERACTION_TYPE.Error),

  acceptSuggestion: suggestion(INTERACTION_TYPE.Select),
  rejectSuggestion: suggestion(INTERACTION_TYPE.Remove),

  timerStoppedStateBtnClick: timer(INTERACTION_TYPE.Click),
  timerStoppedStateView: timer(INTERACTION_TYPE.View),

  successScreen: success(INTERACTION_TYPE.Seen),
  successNavMySession: success(INTERACTION_TYPE.ClickSession),
  successNavMyPlans: success(INTERACTION_TYPE.NavMyPlans),
  // The reports know the share button by this interaction.
  successCTAShare: success(INTERACTION_TYPE.ClickMood),

  waitingPixPaymentScreen: pix(INTERACTION_TYPE.Seen),
  copyPixCodeClick: pix(INTERACTION_TYPE.Copy),
  refreshCheckConfirmPixPayment: pix(INTERACTION_TYPE.Refresh),
  checkoutPixPaymentPaid: pix(INTERACTION_TYPE.Paid),
  checkoutPixCancelled: pix(INTERACTION_TYPE.Cancel),
  checkoutTimeExpired: pix(INTERACTION_TYPE.Expired),

  showFiscalModal: billing(INTERACTION_TYPE.Open),
  navigateFiscalModal: billing(INTERACTION_TYPE.Navigates),
  closeFiscalModal: billing(INTERACTION_TYPE.Close),
  submitFiscalModal: billing(INTERACTION_TYPE.Save),
  switchAccountModal: trackersOf(SUBSCOPE_TYPE.FiscalModal, ITEM_TYPE.Logout)(INTERACTION_TYPE.Click),
  openSupportModal: trackersOf(SUBSCOPE_TYPE.FiscalModal, ITEM_TYPE.Support)(INTERACTION_TYPE.Click),
};
