import { I18n } from 'app/config/translations/I18n';
import { IconName } from 'mobile-ui/icons/IconName';
import {
  AddPersonDrawing,
  AttentionDrawing,
  DiaryDrawing,
  HeartDrawing,
  JourneysDrawing,
  OrlinDrawing,
} from './menuDrawings';
import { ListDataItemId as Id, ListDataItemKind, type ProfileMenuItem, type ProfileMenuLink } from './ProfileMenuItem';

const { t } = I18n;

function link(id: Id, icon: ProfileMenuLink['icon'], label: string, accessibilityLabel = label): ProfileMenuLink {
  return { kind: ListDataItemKind.Link, id, icon, label, accessibilityLabel };
}

/** Every row in its place. `useProfileScreenItemsList` tells which of them a user sees. */
export const ProfileMenuItemsList: readonly ProfileMenuItem[] = [
  link(Id.UpdateProfile, AttentionDrawing, t('MY_PROFILE.UPDATE_PROFILE')),
  link(Id.MyAccount, IconName.ProfileFilled, t('MY_PROFILE.MY_ACCOUNT'), t('MY_PROFILE.SPOKEN.MY_ACCOUNT')),
  link(Id.MySessions, IconName.Calendar, t('MY_PROFILE.MY_SESSIONS'), t('MY_PROFILE.SPOKEN.MY_SESSIONS')),
  link(Id.MyBenefits, IconName.Giftbox, t('MY_PROFILE.MY_BENEFITS')),
  link(Id.MyPlans, IconName.Subscription, t('MY_PROFILE.MY_PLANS'), t('MY_PROFILE.SPOKEN.MY_PLANS')),
  link(Id.Orlin, OrlinDrawing, t('MY_PROFILE.ORLIN')),
  link(Id.MyDiary, DiaryDrawing, t('MY_PROFILE.MY_DIARY'), t('MY_PROFILE.SPOKEN.MY_DIARY')),
  link(Id.MyJourneys, JourneysDrawing, t('MY_JOURNEYS.JOURNEYS')),
  link(Id.MyBookmarks, HeartDrawing, t('MY_PROFILE.BOOKMARKS'), t('MY_PROFILE.SPOKEN.BOOKMARKS')),
  { ...link(Id.DependentInvitation, AddPersonDrawing, t('MY_PROFILE.DEPENDENT_INVITATION')), isNew: true },
  link(Id.OmviSurvey, IconName.Brain, t('SURVEYS.MENU_TITLE'), t('MY_PROFILE.SPOKEN.OMVI_SURVEY')),
  link(Id.InviteFriends, IconName.Giftbox, t('MY_PROFILE.INVITE_FRIENDS'), t('MY_PROFILE.SPOKEN.INVITE_FRIENDS')),
  { kind: ListDataItemKind.Separator },
  link(Id.PrivacyVelmori, IconName.LockOutline, t('MY_PROFILE.PRIVACY_POLICE')),
  link(Id.TermsVelmori, IconName.LockOutline, t('MY_PROFILE.TERMS_OF_USE')),
  link(Id.RateVelmori, IconName.Star, t('MY_PROFILE.RATE_VELMORI')),
  link(Id.ProfileHelp, IconName.Info, t('MY_PROFILE.HELP')),
  link(Id.Logout, IconName.Logout, t('MY_PROFILE.LEAVE')),
  link(Id.HelpDesk, IconName.EyeOpen, 'HelpDesk'),
  link(Id.Storybook, IconName.Velmori_V, 'StoryBook UI'),
];
