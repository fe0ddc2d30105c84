import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const offer = eventsOf(SCOPE_TYPE.Payment, SUBSCOPE_TYPE.Checkout);
const offerResult = eventsOf(SCOPE_TYPE.Payment, SUBSCOPE_TYPE.Screen);
const custom = eventsOf(SCOPE_TYPE.Recurrence, SUBSCOPE_TYPE.Schedule);
const customResult = eventsOf(SCOPE_TYPE.Recurrence, SUBSCOPE_TYPE.Success);
const listing = eventsOf(SCOPE_TYPE.Session, SUBSCOPE_TYPE.Recurrence);
const editing = eventsOf(SCOPE_TYPE.Session, SUBSCOPE_TYPE.RecurrenceEditing);
const editingResult = eventsOf(SCOPE_TYPE.Session, SUBSCOPE_TYPE.RecurrenceSuccess);

export const RecurrenceAT = {
  recurrenceCardNotNowButtonClick: offer(ITEM_TYPE.Card, INTERACTION_TYPE.ClickNotNow),
  recurrenceCancelButtonClick: offer(ITEM_TYPE.Alert, INTERACTION_TYPE.Cancel),
  selectRecurrenceFrequency: offer(ITEM_TYPE.Alert, INTERACTION_TYPE.Select),
  recurrenceCloseAlert: offer(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
  recurrenceOpenAlert: offer(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  recurrenceCardView: offer(ITEM_TYPE.Card, INTERACTION_TYPE.View),
  recurringSchedule: offer(ITEM_TYPE.Alert, INTERACTION_TYPE.Save),
  validateSchedule: offer(ITEM_TYPE.Card, INTERACTION_TYPE.Request),
  customScheduleLinkClick: offer(ITEM_TYPE.Card, INTERACTION_TYPE.ClickCustomSchedule),
  recurrenceNavMySessions: offerResult(ITEM_TYPE.Recurrence, INTERACTION_TYPE.ClickSession),
  successScreen: offerResult(ITEM_TYPE.Recurrence, INTERACTION_TYPE.Seen),

  customScheduleScreen: custom(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  customScheduleModalBackButtonClick: custom(ITEM_TYPE.Alert, INTERACTION_TYPE.Cancel),
  customScheduleModalCloseAlert: custom(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
  customScheduleModalOpenAlert: custom(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  recurringCustomSchedule: custom(ITEM_TYPE.Alert, INTERACTION_TYPE.Save),
  selectCustomFrequency: custom(ITEM_TYPE.Frequency, INTERACTION_TYPE.Select),
  selectCustomDate: custom(ITEM_TYPE.Date, INTERACTION_TYPE.Select),
  customScheduleSuccessScreen: customResult(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  customScheduleSuccessNavSessionsScreen: customResult(ITEM_TYPE.Screen, INTERACTION_TYPE.ClickSession),

  listingScreen: listing(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  listingNavEditingScreen: listing(ITEM_TYPE.EditButton, INTERACTION_TYPE.Click),
  processingCardView: listing(ITEM_TYPE.ProcessingCard, INTERACTION_TYPE.View),
  processingCardNavMySessions: listing(ITEM_TYPE.ProcessingCard, INTERACTION_TYPE.ClickSession),
  deleteModalNavEditingScreen: listing(ITEM_TYPE.Editing, INTERACTION_TYPE.Navigates),
  deleteModalCancelButtonClick: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.Cancel),
  deleteModalConfirmationAlert: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.OpenConfirmation),
  deleteModalRadioOptionClick: listing(ITEM_TYPE.RadioButton, INTERACTION_TYPE.Click),
  deleteModalBackButtonClick: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.GoBack),
  deleteModalSelectReason: listing(ITEM_TYPE.Reason, INTERACTION_TYPE.Select),
  deleteModalCloseAlert: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
  deleteModalOpenAlert: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  getRecurringSessions: listing(ITEM_TYPE.List, INTERACTION_TYPE.Request),
  deleteRecurrence: listing(ITEM_TYPE.Alert, INTERACTION_TYPE.Delete),

  editingScreen: editing(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  editingModalBackButtonClick: editing(ITEM_TYPE.Alert, INTERACTION_TYPE.Cancel),
  editingModalCloseAlert: editing(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
  editingModalOpenAlert: editing(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  selectEditingFrequency: editing(ITEM_TYPE.Frequency, INTERACTION_TYPE.Select),
  selectEditingDate: editing(ITEM_TYPE.Date, INTERACTION_TYPE.Select),
  editRecurrence: editing(ITEM_TYPE.Alert, INTERACTION_TYPE.Edit),
  editingSuccessScreen: editingResult(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  editingSuccessNavListingScreen: editingResult(ITEM_TYPE.Screen, INTERACTION_TYPE.ClickListing),
};
