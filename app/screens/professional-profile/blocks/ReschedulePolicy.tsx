import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { IProfilePartProps } from '../IProfilePartProps';
import { describeReschedulePolicy } from '../rules/profileTexts';
import { ProfileBlock } from './ProfileBlock';

export function ReschedulePolicy({ professional, testID }: Omit<IProfilePartProps, 'trackerParams'>) {
  const t = useTranslation('PROFESSIONAL');
  const policy = useRemoteConfig(RemoteConfigKeys.RescheduleText);
  const usualMargin = useRemoteConfig(RemoteConfigKeys.MarginRescheduleBeforeStart);
  const text = describeReschedulePolicy(policy ?? '', professional.marginInMinutesToReschedule || Number(usualMargin));
  return <ProfileBlock title={t('RESCHEDULE_POLICY')} text={text} testID={testID} />;
}
