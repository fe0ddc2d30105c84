import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Landing, Player } = SUBSCOPE_TYPE;

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Content, subscope, item, interaction });

const visit = (subscope: string, item: string) => ({
  open: tracker(subscope, item, INTERACTION_TYPE.Open),
  close: tracker(subscope, item, INTERACTION_TYPE.Close),
});

const run = (item: string) => ({ ...visit(Player, item), end: tracker(Player, item, INTERACTION_TYPE.End) });

/** The events for each type of content. */
export const ContentLandingAT = {
  audio: visit(Landing, ITEM_TYPE.Audio),
  exercise: visit(Landing, ITEM_TYPE.Exercise),
  journey: visit(Landing, ITEM_TYPE.Journey),
  media: visit(Landing, ITEM_TYPE.Media),
  test: visit(Landing, ITEM_TYPE.Test),
  video: visit(Landing, ITEM_TYPE.Video),
  webview: visit(Landing, ITEM_TYPE.Webview),
};

/** The events for each type of content. */
export const ExerciseContentAT = { exercise: run(ITEM_TYPE.Exercise), test: run(ITEM_TYPE.Test) };

export const WebviewContentAT = visit(Player, ITEM_TYPE.Webview);

export const JourneyAT = { navigateToContent: tracker(Landing, ITEM_TYPE.Journey, INTERACTION_TYPE.ChildClick) };

/** For the events of a landing whose item or interaction is known only at the press. */
export const trackOnLanding = createActionTracker({ scope: SCOPE_TYPE.Content, subscope: Landing });
