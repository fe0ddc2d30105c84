import {
  type JourneyBuildingProcessData,
  JourneyBuildingProcessDataFactory,
} from 'app/components/widgets/building/JourneyBuildingProcessDataFactory';
import type { JourneyUserProgress } from 'app/services/journeys/CareJourney';
import { type JourneysListCard, JourneyTopics } from 'app/services/journeys/JourneyCard';

const isCoordinatedCare = ({ topic }: JourneysListCard) => topic === JourneyTopics.CoordinatedCare;

/** A coordinated-care card without an id stands for a journey that is not built yet. */
export const shouldShowCard = (card: JourneysListCard) => Boolean(card.journeyId) || !isCoordinatedCare(card);

/** The building card shows while a step is left and no journey has made progress, not even one whose card is hidden. */
export function buildingDataOf(
  cards: JourneysListCard[],
  progress?: JourneyUserProgress,
): JourneyBuildingProcessData | undefined {
  const hasJourneyStarted = cards.some((card) => (card.progress ?? 0) > 0);
  if (hasJourneyStarted || !cards.some(isCoordinatedCare)) return undefined;
  const building = new JourneyBuildingProcessDataFactory().setJourneyProgress(progress).build();
  return building.nextStep ? building : undefined;
}

/** A person's only journey opens at once, if it is one of coordinated care and is running: its progress may be null. */
export function checkShouldRedirectToJourney([card, ...others]: JourneysListCard[]) {
  const isOnlyRunning = card && others.length === 0 && isCoordinatedCare(card) && card.progress !== undefined;
  return isOnlyRunning && card.journeyId ? { journeyId: card.journeyId, title: card.title } : undefined;
}
