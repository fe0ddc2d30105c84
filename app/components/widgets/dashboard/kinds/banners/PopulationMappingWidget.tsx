import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import picture from 'app/components/widgets/dashboard/kinds/assets/check-up.svg';
import { trackingPayloadOf } from 'app/components/widgets/dashboard/trackingPayloadOf';
import { useCardLink } from 'app/components/widgets/dashboard/useCardLink';
import { BESIDE_PICTURE, CardPicture } from 'app/components/widgets/frame/CardPicture';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { splitTitle } from 'app/components/widgets/rules/splitTitle';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { DEEPLINK_PROTOCOL } from 'app/navigation/deep-links/protocols';

const POPULATION_MAPPING_INTENT_ACTION = `${DEEPLINK_PROTOCOL}${Deeplinks.PopulationMappingCheckUp}`;

export function PopulationMappingWidget(props: IWidgetProps<{ lastResponseAt: string | null }>) {
  const t = useTranslation('DASHBOARD.WIDGETS.POPULATION_MAPPING');
  const open = useCardLink(
    props.action || POPULATION_MAPPING_INTENT_ACTION,
    trackingPayloadOf(props, { orSlug: true }),
    FROM_TYPE.DashboardPopulationMapping,
  );
  return (
    <WidgetSectionCard
      {...BESIDE_PICTURE}
      {...splitTitle(props.title || t(props.data?.lastResponseAt ? 'NEXT_TITLE' : 'FIRST_TITLE'))}
      subTitle={t('SUBTITLE')}
      rightColumn={<CardPicture source={picture} />}
      onPress={open}
      testID={props.testID}
    />
  );
}
