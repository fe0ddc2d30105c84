import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { MyProfileAT } from 'app/analytics/trackers/MyProfileAT';
import { PlayerController } from 'app/components/content/PlayerController';
import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { AccountRoutes, ModalsRoutes } from 'app/navigation/routes/account';
import { MyBenefitsRoutes } from 'app/navigation/routes/benefits';
import { ChatRoutes } from 'app/navigation/routes/chat';
import { DependentInvitationRoutes } from 'app/navigation/routes/dependents';
import { BOOKMARK_PAGE } from 'app/navigation/routes/library';
import { MOODTRACKER_DIARY_SCREEN } from 'app/navigation/routes/moodtracker';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { OmviRoutes } from 'app/navigation/routes/omvi';
import { OrlinIntentsEnum, OrlinRoutes } from 'app/navigation/routes/orlin';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { ROUTE_STORYBOOK_ROUTER } from 'app/navigation/routes/storybook';
import { HELPDESK_INFO_SCREEN } from 'app/navigation/routes/support';
import { os } from 'app/platform/os';
import { urlOpener } from 'app/platform/urlOpener';
import { ListDataItemId as Id } from './menu/ProfileMenuItem';

const { navigate, navigateNested } = NavigationService;
const from = FROM_TYPE.MyProfile;

const DESTINATIONS: Partial<Record<Id, () => void>> = {
  [Id.UpdateProfile]: () => navigate(ModalsRoutes.CompleteProfileScreen, { from: 'profile-CTA' }),
  [Id.MyAccount]: () => navigateNested(AccountRoutes.AccountMain, AccountRoutes.Account),
  [Id.MySessions]: () => navigateNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions),
  [Id.MyBenefits]: () => navigate(MyBenefitsRoutes.Main),
  [Id.MyPlans]: () => navigateNested(ProfileRoutes.ProfileModule, ProfileRoutes.SubscriptionsRouter),
  [Id.MyDiary]: () => navigate(MOODTRACKER_DIARY_SCREEN),
  [Id.MyJourneys]: () => navigate(MyJourneysRoutes.Root, { from }),
  [Id.MyChats]: () => navigate(ChatRoutes.Conversations),
  [Id.OmviSurvey]: () => navigateNested(OmviRoutes.Main, OmviRoutes.Home),
  [Id.DependentInvitation]: () =>
    navigateNested(DependentInvitationRoutes.Main, DependentInvitationRoutes.Register, { from }),
  [Id.ProfileHelp]: () =>
    navigateNested(OrlinRoutes.Root, OrlinRoutes.DialogPage, { from, intent: OrlinIntentsEnum.SUPPORT_PAGE }),
  [Id.HelpDesk]: () => navigate(HELPDESK_INFO_SCREEN),
  [Id.Storybook]: () => navigateNested(ProfileRoutes.ProfileModule, ROUTE_STORYBOOK_ROUTER),
  [Id.PrivacyVelmori]: () => openUrl(I18n.t('MY_PROFILE.PRIVACY_POLICE_URL')),
  [Id.TermsVelmori]: () => openUrl(I18n.t('MY_PROFILE.TERMS_URL')),

  [Id.RateVelmori]() {
    const { AppleAppStoreReviewUrl, AndroidAppReviewUrl } = RemoteConfigKeys;
    openUrl(getRemoteConfigValue(os.name === 'ios' ? AppleAppStoreReviewUrl : AndroidAppReviewUrl));
  },

  [Id.MyBookmarks]() {
    MyProfileAT.bookmarksOpen();
    PlayerController.hide();
    navigate(BOOKMARK_PAGE);
  },

  [Id.Orlin]() {
    MyProfileAT.orlinOpen();
    navigateNested(OrlinRoutes.Root, OrlinRoutes.DialogPage, {
      from,
      utm_source: 'app',
      utm_media: 'profile_menu',
      utm_campaign: 'orlin_closedbeta',
    });
  },
};

/** Opens the screen or the outside page that a row of the profile menu leads to, if it leads to one. */
export function openMenuDestination(id: Id): void {
  DESTINATIONS[id]?.();
}

function openUrl(url: string): void {
  urlOpener.open(url).catch((error) => LoggerService.error(error, { scope: 'openMenuDestination' }));
}
