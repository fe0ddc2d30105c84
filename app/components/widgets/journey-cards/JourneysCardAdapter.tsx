import type { JourneysListCard } from 'app/services/journeys/JourneyCard';
import { JourneyBody } from './JourneyBody';
import { JourneyCardBase } from './JourneyCardBase';
import { useJourneyAction } from './useJourneyAction';

/** A card of the list of journeys, with its body. */
export function JourneysCardAdapter({ body, ...card }: JourneysListCard & { testID?: string }) {
  const onAction = useJourneyAction(card);
  return <JourneyCardBase {...card} bodyComponent={<JourneyBody body={body} onAction={onAction} />} />;
}
