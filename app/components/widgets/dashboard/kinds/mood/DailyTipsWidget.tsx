import { dashboardDailyTipsClickAT } from 'app/analytics/trackers/dashboardTrackers';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import bulb from 'app/components/widgets/dashboard/kinds/assets/bulb.svg';
import { BESIDE_PICTURE, CardPicture } from 'app/components/widgets/frame/CardPicture';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { useTranslation } from 'app/config/translations/useTranslation';
import { openQuietly } from './openQuietly';

export function DailyTipsWidget({ title, description, action, boxStyle, testID }: IWidgetProps) {
  const t = useTranslation('DASHBOARD.WIDGETS.DAILY_TIPS');

  function onPress() {
    if (action) dashboardDailyTipsClickAT();
    openQuietly(action);
  }

  return (
    <WidgetSectionCard
      {...BESIDE_PICTURE}
      linkTitle={title || t('LINK_TITLE')}
      subTitle={description || t('BUTTON_TEXT')}
      rightColumn={<CardPicture source={bulb} width={42} height={48} />}
      onPress={onPress}
      boxStyle={boxStyle}
      testID={testID}
    />
  );
}
