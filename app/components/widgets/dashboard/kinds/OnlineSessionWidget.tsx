import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DashboardOnlineSessionAT } from 'app/analytics/trackers/dashboardTrackers';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import { trackingPayloadOf } from 'app/components/widgets/dashboard/trackingPayloadOf';
import { useCardLink } from 'app/components/widgets/dashboard/useCardLink';
import { useFocusView } from 'app/components/widgets/dashboard/useFocusView';
import { useRunningExperiment } from 'app/components/widgets/dashboard/useRunningExperiment';
import { BESIDE_PICTURE, CardPicture } from 'app/components/widgets/frame/CardPicture';
import { Subtitle } from 'app/components/widgets/frame/Subtitle';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { splitTitle } from 'app/components/widgets/rules/splitTitle';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { OnlineSessionWidgetTestABKeys as TEST } from 'app/config/tables/OnlineSessionWidgetTestABKeys';
import { useTranslation } from 'app/config/translations/useTranslation';
import picture from './assets/online.svg';

const ORLIN_IS_ONLINE_INTENT_ACTION = 'velmori://orlin/?intent=isonline';

/** Leads to the professionals who are online now: by the server's link or, in an experiment, through the assistant. */
export function OnlineSessionWidget(props: IWidgetProps<{ availableOnlineProfessionals: number }>) {
  const t = useTranslation('DASHBOARD.WIDGETS.ONLINE_SESSION');
  const variant = useRemoteConfig(TEST.key, null, false);
  const assistantLink = useRemoteConfig(RemoteConfigKeys.OrlinIsOnlineIntentAction, null, false);
  const completeExperiment = useRunningExperiment('on_wid_search_vs_orlin');
  const payload = trackingPayloadOf(props, { orSlug: true });
  useFocusView(DashboardOnlineSessionAT.view, payload);

  const link = variant.value === TEST.variants.A ? assistantLink.value || ORLIN_IS_ONLINE_INTENT_ACTION : props.action;
  const open = useCardLink(link, payload, FROM_TYPE.DashboardOnlineCard);
  const count = props.data?.availableOnlineProfessionals;

  function onPress() {
    DashboardOnlineSessionAT.click();
    open();
    completeExperiment();
  }

  return (
    <WidgetSectionCard
      {...BESIDE_PICTURE}
      {...splitTitle(props.title || t('TITLE'))}
      subTitle={count ? <Subtitle testID={`${props.testID}-subtitle`}>{t('SUBTITLE', { count })}</Subtitle> : null}
      subtitleContainerStyle={null}
      rightColumn={<CardPicture source={picture} width={56} height={51} />}
      isLoading={variant.loading || assistantLink.loading}
      onPress={onPress}
      testID={props.testID}
    />
  );
}
