import { CardContentWidget } from 'app/components/widgets/journey-content/CardContentWidget';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { type JourneyCardBody, JourneyCardWidgetTypesName as Kind } from 'app/services/journeys/JourneyCard';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IJourneyBodyHandlers, IJourneyWidgetProps } from './IJourneyWidgetProps';
import { JourneyActionWidget } from './JourneyActionWidget';
import { JourneyAppointmentWidget } from './JourneyAppointmentWidget';
import { JourneyHeaderWidget } from './JourneyHeaderWidget';
import { JourneyHistoryWidget } from './JourneyHistoryWidget';
import { JourneyPrescriptionWidget } from './JourneyPrescriptionWidget';

type IBodyProps = JourneyCardBody & IJourneyBodyHandlers;

const JOURNEY_WIDGETS: Record<string, ComponentType<IJourneyWidgetProps>> = {
  [Kind.Action]: JourneyActionWidget,
  [Kind.Appointment]: JourneyAppointmentWidget,
  [Kind.Content]: CardContentWidget,
  [Kind.Header]: JourneyHeaderWidget,
  [Kind.History]: JourneyHistoryWidget,
  [Kind.Prescription]: JourneyPrescriptionWidget,
};

function JourneyWidgetBody({ widget, onAction, refreshAll }: IBodyProps) {
  const Widget = lookUp(JOURNEY_WIDGETS, widget?.type);
  return Widget && widget ? <Widget {...widget} onAction={onAction} refreshAll={refreshAll} /> : null;
}

function JourneyTextBody({ text, buttonText, redirectData, onAction }: IBodyProps) {
  return (
    <View style={[styles.text, buttonText ? styles.withButton : undefined]}>
      <Text.Body2>{text}</Text.Body2>
      {buttonText ? <AnchorButton text={buttonText} onPress={() => onAction(redirectData ?? {})} /> : null}
    </View>
  );
}

/** The component for each `type` of a card's body. */
export const JourneyCardBodyComponentMap = { widget: JourneyWidgetBody, text: JourneyTextBody };

const styles = StyleSheet.create({
  text: { alignItems: 'flex-start', gap: unit(1.5), paddingHorizontal: unit(2), paddingBottom: unit(3) },
  // The button's touch area, which is higher than its label, adds the other half of the space.
  withButton: { paddingBottom: unit(1.5) },
});
