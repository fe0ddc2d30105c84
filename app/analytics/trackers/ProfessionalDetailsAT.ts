import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Click, ClickButton, Scroll, View } = INTERACTION_TYPE;

const ofProfile = (interaction: string) =>
  createActionTracker({
    scope: SCOPE_TYPE.Search,
    subscope: SUBSCOPE_TYPE.Profile,
    item: ITEM_TYPE.Professional,
    interaction,
  });

const ofBlock = eventsOf(SCOPE_TYPE.Profile, SUBSCOPE_TYPE.Professional);

/** A professional's profile, and the blocks in it. */
export const ProfessionalDetailsAT = {
  viewProfile: ofProfile(View),
  shareProfile: ofProfile(INTERACTION_TYPE.Share),
  clickPlanButton: ofProfile(INTERACTION_TYPE.ClickPlanButton),
  clickChatButton: ofProfile(INTERACTION_TYPE.ClickChatButton),
  bookmarkProfessional: ofProfile(INTERACTION_TYPE.Bookmark),
  unbookmarkProfessional: ofProfile(INTERACTION_TYPE.Unbookmark),
  customScheduleRequest: ofProfile(INTERACTION_TYPE.ClickButtonCTA),
  seeAllComments: ofBlock(ITEM_TYPE.Comments, Click),
  clickCommentCarouselControls: ofBlock(ITEM_TYPE.Comments, Click),
  videoPlayer: ofBlock(ITEM_TYPE.Video, View),
  clickAvatarImage: ofBlock(ITEM_TYPE.Avatar, INTERACTION_TYPE.ClickImage),
  clickVideoButton: ofBlock(ITEM_TYPE.Video, Scroll),
  clickRatingsButton: ofBlock(ITEM_TYPE.Rating, Scroll),
  clickScheduleSessionButton: ofBlock(ITEM_TYPE.Scheduling, Scroll),
  customScheduleSendMessage: ofBlock(ITEM_TYPE.Alert, ClickButton),
  viewRateProfessionalButton: ofBlock(ITEM_TYPE.Rating, View),
  rateProfessionalButtonPress: ofBlock(ITEM_TYPE.Rating, ClickButton),
};
