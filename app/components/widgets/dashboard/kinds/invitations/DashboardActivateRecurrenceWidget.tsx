import { DashboardActivateRecurrenceAT } from 'app/analytics/trackers/dashboardTrackers';
import { recurrenceTranslation } from 'app/components/recurrence/recurrenceTranslation';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import { trackingPayloadOf } from 'app/components/widgets/dashboard/trackingPayloadOf';
import { useCardLink } from 'app/components/widgets/dashboard/useCardLink';
import { useFocusView } from 'app/components/widgets/dashboard/useFocusView';
import { Avatar } from 'app/components/widgets/frame/Avatar';
import { BESIDE_PICTURE } from 'app/components/widgets/frame/CardPicture';
import { Subtitle } from 'app/components/widgets/frame/Subtitle';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Identifier } from 'app/services/Identifier';
import { formatDate } from 'app/utils/dates';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

interface SessionToRepeat {
  id?: Identifier;
  professionalId?: Identifier;
  professionalName?: string;
  professionalPicture?: string;
  day?: string;
}

/** Offers to make a weekly habit of a session. Its link carries the whole session, so the next screen need not ask. */
export function DashboardActivateRecurrenceWidget(props: IWidgetProps<{ appointment: SessionToRepeat }>) {
  const t = useTranslation('DASHBOARD.WIDGETS.ACTIVATE_RECURRENCE');
  const appointment = props.data?.appointment;
  const payload = trackingPayloadOf(props);
  useFocusView(DashboardActivateRecurrenceAT.view, payload, { resendOnChange: true });

  const clickPayload = { ...payload, professionalId: appointment?.professionalId, appointmentId: appointment?.id };
  const day = appointment?.day && formatDate(appointment.day, recurrenceTranslation('CARD.ORIGINAL_DATE_FORMAT'));
  const open = useCardLink(props.action, { ...clickPayload, ...appointment, day });

  function onPress() {
    DashboardActivateRecurrenceAT.click(clickPayload);
    open();
  }

  return (
    <WidgetSectionCard
      color="brand01"
      linkTitle={props.title ?? t('TITLE')}
      subTitle={
        appointment && (
          <Subtitle testID={`${props.testID}-subtitle`}>
            {t('SUBTITLE', { professionalName: appointment.professionalName })}
          </Subtitle>
        )
      }
      rightColumn={<Avatar picture={appointment?.professionalPicture} />}
      leftStyles={BESIDE_PICTURE.leftStyles}
      rightStyles={[BESIDE_PICTURE.rightStyles, styles.avatar]}
      onPress={onPress}
      testID={props.testID}
    />
  );
}

const styles = StyleSheet.create({ avatar: { right: unit(3) } });
