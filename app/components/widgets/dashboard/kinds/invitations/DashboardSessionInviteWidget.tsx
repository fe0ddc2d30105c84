import { DashboardSessionInvitesAT } from 'app/analytics/trackers/dashboardTrackers';
import { useUserName } from 'app/components/auth/useUserName';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import { trackingPayloadOf } from 'app/components/widgets/dashboard/trackingPayloadOf';
import { useCardLink } from 'app/components/widgets/dashboard/useCardLink';
import { useFocusView } from 'app/components/widgets/dashboard/useFocusView';
import { SectionContainer } from 'app/components/widgets/frame/SectionContainer';
import { WidgetPicture } from 'app/components/widgets/frame/WidgetPicture';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Identifier } from 'app/services/Identifier';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import { Invitation } from './Invitation';

interface SessionInvites {
  invite: { id?: Identifier; professionalId?: Identifier; professionalName?: string; professionalPicture?: string };
  count: number;
}

export function DashboardSessionInviteWidget(props: IWidgetProps<SessionInvites>) {
  const { data, boxStyle, testID = 'SessionInviteWidget' } = props;
  const t = useTranslation('DASHBOARD.WIDGETS.SESSION_INVITE');
  const firstName = useUserName();
  const { id: inviteId, professionalId, professionalName, professionalPicture } = data?.invite ?? {};
  const count = data?.count ?? 0;

  const payload = trackingPayloadOf(props);
  useFocusView(DashboardSessionInvitesAT.view, payload, { resendOnChange: true });
  const clickPayload = { ...payload, professionalId, count, inviteId };
  const open = useCardLink(props.action, clickPayload);

  const counted = (key: 'TITLE' | 'MESSAGE' | 'CTA') => t(count > 1 ? `SEVERAL.${key}` : key, { count });

  function onPress() {
    DashboardSessionInvitesAT.click(clickPayload);
    open();
  }

  return (
    <SectionContainer noShadow style={boxStyle} testID={testID}>
      <Touchable style={styles.card} onPress={onPress} testID={`${testID}-content`}>
        <Invitation
          sender={<WidgetPicture picture={professionalPicture} />}
          title={counted('TITLE')}
          subtitle={professionalName && t('SUBTITLE', { professionalName })}
          greeting={t(firstName ? 'GREETING' : 'GREETING_WITHOUT_NAME', { firstName })}
          message={counted('MESSAGE')}
          testID={testID}
        >
          <Text.Subhead color={WidgetColors.Purple} testID={`${testID}-cta`}>
            {counted('CTA')}
          </Text.Subhead>
        </Invitation>
      </Touchable>
    </SectionContainer>
  );
}

const styles = StyleSheet.create({ card: { padding: unit(2), borderRadius: unit(1), backgroundColor: Color.White } });
