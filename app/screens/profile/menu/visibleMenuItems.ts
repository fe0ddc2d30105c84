import { isLink, ListDataItemId, type ProfileMenuItem } from './ProfileMenuItem';

export interface MenuFacts {
  /** A flag that has not been evaluated yet counts as off. */
  flags: Partial<Record<'omviSurvey' | 'myBenefits' | 'myPlans' | 'myChats' | 'inviteFriends', boolean>>;
  hasCompanyPlan: boolean;
  hasOwnPlan: boolean;
  /** Sessions are paid through a plan with coordinated care, and in no other way. */
  isInCoordinatedCare: boolean;
  isDependentInvitationOn: boolean;
  asksToCompleteProfile: boolean;
  isProduction: boolean;
}

/** The rows that this user sees. A separator stays only between two of them. */
export function visibleMenuItems(items: readonly ProfileMenuItem[], facts: MenuFacts): ProfileMenuItem[] {
  const { flags } = facts;
  const conditions: Partial<Record<ListDataItemId, boolean>> = {
    [ListDataItemId.OmviSurvey]: flags.omviSurvey && !facts.isInCoordinatedCare,
    [ListDataItemId.MyBenefits]: flags.myBenefits,
    [ListDataItemId.MyPlans]: flags.myPlans && (facts.hasOwnPlan || !facts.hasCompanyPlan),
    [ListDataItemId.MyChats]: flags.myChats,
    [ListDataItemId.UpdateProfile]: facts.asksToCompleteProfile,
    [ListDataItemId.DependentInvitation]: facts.isDependentInvitationOn,
    [ListDataItemId.InviteFriends]: flags.inviteFriends,
    [ListDataItemId.MyJourneys]: facts.isInCoordinatedCare,
    [ListDataItemId.HelpDesk]: !facts.isProduction,
    [ListDataItemId.Storybook]: !facts.isProduction,
  };

  return items
    .filter((item) => !isLink(item) || !(item.id in conditions) || conditions[item.id])
    .filter((item, index, shown) => {
      const before = shown[index - 1];
      return isLink(item) || (before && isLink(before) && shown.slice(index).some(isLink));
    });
}
