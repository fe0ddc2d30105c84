import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const scope = SCOPE_TYPE.Moodtracker;
const mood = eventsOf(scope, SUBSCOPE_TYPE.Moodtracker);
const reason = eventsOf(scope, SUBSCOPE_TYPE.Reason);
const recommendation = eventsOf(scope, SUBSCOPE_TYPE.Recommendation);
const diary = eventsOf(scope, SUBSCOPE_TYPE.Diary);
const ofRecords = (interaction: string) => diary(ITEM_TYPE.Records, interaction);

export const MoodtrackerEmoticonsAT = {
  goBack: mood(ITEM_TYPE.Return, INTERACTION_TYPE.Close),
  onBubblePress: mood(ITEM_TYPE.Select, INTERACTION_TYPE.SelectMood),
  onTooltipPress: mood(ITEM_TYPE.KnowMore, INTERACTION_TYPE.Click),
};

export const MoodtrackerTooltipAT = {
  openTooltip: mood(ITEM_TYPE.Tooltip, INTERACTION_TYPE.Open),
  onLinkPress: mood(ITEM_TYPE.Tooltip, INTERACTION_TYPE.Click),
};

export const MoodtrackerReasonsAT = {
  goBack: reason(ITEM_TYPE.Return, INTERACTION_TYPE.ReturnToMood),
  saveNote: reason(ITEM_TYPE.Note, INTERACTION_TYPE.Save),
  onSend: reason(ITEM_TYPE.End, INTERACTION_TYPE.End),
  recommendationAlertView: recommendation(ITEM_TYPE.Alert, INTERACTION_TYPE.View),
  recommendationAlertSkip: recommendation(ITEM_TYPE.Alert, INTERACTION_TYPE.Skip),
  recommendationCardClick: recommendation(ITEM_TYPE.Card, INTERACTION_TYPE.Click),
  recommendationBtnClick: recommendation(ITEM_TYPE.Button, INTERACTION_TYPE.Click),
};

export const MoodTrackerDiaryAT = {
  addRecord: ofRecords(INTERACTION_TYPE.Record),
  clickDay: ofRecords(INTERACTION_TYPE.ClickDay),
  clickMonth: ofRecords(INTERACTION_TYPE.ClickMonth),
  expandNote: ofRecords(INTERACTION_TYPE.Expand),
  toggleReminder: diary(ITEM_TYPE.Alarm, INTERACTION_TYPE.Click),
};

export const MoodtrackerDiaryAnalysisAT = {
  registerEmotion: eventsOf(scope, SUBSCOPE_TYPE.Analysis)(ITEM_TYPE.Register, INTERACTION_TYPE.Click),
};
