import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { useOnceWhen } from 'app/screens/my-journeys/omvi/hooks/useOnceWhen';
import { superiorMilestones } from 'app/screens/my-journeys/omvi/rules/journeyStatus';
import type { Identifier } from 'app/services/Identifier';
import { DimensionsLevel, type JourneyDimension } from 'app/services/journeys/MyJourney';
import { MicroFacetIDs } from 'app/services/omvi/MicroFacetIDs';
import { useEffect, useEffectEvent } from 'react';

// The result of the well-being index starts these experiments when it creates the journey; here they end.

const COLOR_OF_LEVEL = {
  [DimensionsLevel.Red]: 'red',
  [DimensionsLevel.Yellow]: 'yellow',
  [DimensionsLevel.Green]: 'green',
};

/** The experiment "audio or video" ends with the first finished content of the dimension on conflicts. */
export function useDimensionVideoExperiment({ name, level, type, totalFinished = 0 }: JourneyDimension): void {
  const color = lookUp(COLOR_OF_LEVEL, level);
  const overall = useExperimentTracker('stp_audio_vs_video');
  const ofLevel = useExperimentTracker(`${color}_audio_vs_video`);

  useOnceWhen(name === MicroFacetIDs.Abuse && totalFinished > 0, () => {
    overall.complete({ scope: type });
    if (color) ofLevel.complete({ scope: type });
  });
}

/** The experiments "locked or unlocked dimensions" end when half of the recommended ones are done, and when all are. */
export function useDimensionUnlockExperiment(dimensions: JourneyDimension[], journeyId?: Identifier): void {
  const { areAllDone, isHalfDone } = superiorMilestones(dimensions);
  const all = useExperimentTracker('stp_lock_vs_unlock');
  const half = useExperimentTracker('stp_lock_vs_unlock_half');

  const onHalfDone = useEffectEvent(() => half.complete());
  const onAllDone = useEffectEvent(() => {
    all.complete();
    MyJourneyATs.allSuperiorDimensionCompleted({ journeyId });
  });

  useEffect(() => {
    if (areAllDone) onAllDone();
  }, [areAllDone]);

  useEffect(() => {
    if (isHalfDone) onHalfDone();
  }, [isHalfDone]);
}
