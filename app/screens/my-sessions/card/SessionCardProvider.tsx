import { SessionCard } from 'app/components/booking/session-card/SessionCard';
import { useTranslation } from 'app/config/translations/useTranslation';
import { cardLook, formatDayAppointment } from 'app/screens/my-sessions/rules/cardRules';
import type { SessionCardVariant } from 'app/screens/my-sessions/rules/SessionCardVariants';
import type { Appointment } from 'app/services/appointments/Appointment';
import { SessionCardContext } from './SessionCardContext';
import { SessionContent } from './SessionContent';
import { SessionHeaderCard } from './SessionHeaderCard';
import { useSessionCard } from './useSessionCard';

interface ISessionCardProviderProps {
  appointment: Appointment;
  containerWidth: number;
  /** The card's place in the list: the first card starts open. */
  index: number;
  variant: SessionCardVariant;
  /** Whether the card offers the questions before a first session. */
  invitesToReception?: boolean;
}

export function SessionCardProvider(props: ISessionCardProviderProps) {
  const { appointment, containerWidth, index, variant, invitesToReception } = props;
  const t = useTranslation('MY_SESSIONS');
  const { value, isBusy } = useSessionCard(appointment, variant);
  const { badges, isCardInverted } = cardLook(appointment);
  const { dayFormatted: day, hourFormatted: hour } = formatDayAppointment(appointment, true);
  return (
    <SessionCardContext value={value}>
      <SessionCard
        label={t('CARD_LABEL', { name: appointment.professionalName ?? '', day, hour })}
        badgeText={badges.map((badge) => t(`SESSION_CARD_BADGE.${badge}`)).join(' · ')}
        inverted={isCardInverted}
        expanded={index === 0 || appointment.status === 'new'}
        loading={isBusy}
        showToggleIcon
        containerStyle={{ width: containerWidth }}
        header={<SessionHeaderCard data={appointment} />}
        content={<SessionContent invitesToReception={invitesToReception} />}
      />
    </SessionCardContext>
  );
}
