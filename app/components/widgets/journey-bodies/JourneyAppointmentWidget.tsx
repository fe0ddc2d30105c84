import { AppointmentWidget } from 'app/components/widgets/appointment/AppointmentWidget';
import type { JourneyAppointmentData } from 'app/services/journeys/JourneyCard';
import type { IJourneyWidgetProps } from './IJourneyWidgetProps';
import { accentOf } from './journeyWidgetStyles';

export function JourneyAppointmentWidget(props: IJourneyWidgetProps<JourneyAppointmentData>) {
  const { title, subtitle, data, meta, redirectData, onAction, testID } = props;
  return (
    <AppointmentWidget
      title={title}
      subtitle={subtitle}
      data={data}
      source="journeys"
      isHighlighted={data?.isHighlighted}
      overridePressAction={() => onAction(redirectData ?? {})}
      leftStyle={accentOf(meta)}
      displayBorder
      testID={testID}
    />
  );
}
