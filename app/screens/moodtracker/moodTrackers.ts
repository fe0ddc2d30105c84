import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const scope = SCOPE_TYPE.Moodtracker;
const mood = { scope, subscope: SUBSCOPE_TYPE.Moodtracker };
const reason = { scope, subscope: SUBSCOPE_TYPE.Reason };
const recommendation = { scope, subscope: SUBSCOPE_TYPE.Recommendation };
const diary = { scope, subscope: SUBSCOPE_TYPE.Diary };
const records = { ...diary, item: ITEM_TYPE.Records };

export const MoodtrackerEmoticonsAT = {
  goBack: createActionTracker({ ...mood, item: ITEM_TYPE.Return, interaction: INTERACTION_TYPE.Close }),
  onBubblePress: createActionTracker({ ...mood, item: ITEM_TYPE.Select, interaction: INTERACTION_TYPE.SelectMood }),
  onTooltipPress: createActionTracker({ ...mood, item: ITEM_TYPE.KnowMore, interaction: INTERACTION_TYPE.Click }),
};

export const MoodtrackerTooltipAT = {
  openTooltip: createActionTracker({ ...mood, item: ITEM_TYPE.Tooltip, interaction: INTERACTION_TYPE.Open }),
  onLinkPress: createActionTracker({ ...mood, item: ITEM_TYPE.Tooltip, interaction: INTERACTION_TYPE.Click }),
};

export const MoodtrackerReasonsAT = {
  goBack: createActionTracker({ ...reason, item: ITEM_TYPE.Return, interaction: INTERACTION_TYPE.ReturnToMood }),
  saveNote: createActionTracker({ ...reason, item: ITEM_TYPE.Note, interaction: INTERACTION_TYPE.Save }),
  onSend: createActionTracker({ ...reason, item: ITEM_TYPE.End, interaction: INTERACTION_TYPE.End }),
  recommendationAlertView: createActionTracker({
    ...recommendation,
    item: ITEM_TYPE.Alert,
    interaction: INTERACTION_TYPE.View,
  }),
  recommendationAlertSkip: createActionTracker({
    ...recommendation,
    item: ITEM_TYPE.Alert,
    interaction: INTERACTION_TYPE.Skip,
  }),
  recommendationCardClick: createActionTracker({
    ...recommendation,
    item: ITEM_TYPE.Card,
    interaction: INTERACTION_TYPE.Click,
  }),
  recommendationBtnClick: createActionTracker({
    ...recommendation,
    item: ITEM_TYPE.Button,
    interaction: INTERACTION_TYPE.Click,
  }),
};

export const MoodTrackerDiaryAT = {
  addRecord: createActionTracker({ ...records, interaction: INTERACTION_TYPE.Record }),
  clickDay: createActionTracker({ ...records, interaction: INTERACTION_TYPE.ClickDay }),
  clickMonth: createActionTracker({ ...records, interaction: INTERACTION_TYPE.ClickMonth }),
  expandNote: createActionTracker({ ...records, interaction: INTERACTION_TYPE.Expand }),
  toggleReminder: createActionTracker({ ...diary, item: ITEM_TYPE.Alarm, interaction: INTERACTION_TYPE.Click }),
};

export const MoodtrackerDiaryAnalysisAT = {
  registerEmotion: createActionTracker({
    scope,
    subscope: SUBSCOPE_TYPE.Analysis,
    item: ITEM_TYPE.Register,
    interaction: INTERACTION_TYPE.Click,
  }),
};
