import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import { findRatingsForProfessional } from 'app/store/professionals/professionalThunks';

/** The ratings of the professional whose profile is open. */
export function useRatings() {
  const dispatch = useAppDispatch();
  const professionalId = useAppSelector((state) => professionalResourceSelector(state).data?.id);
  const ratings = useAppSelector((state) => professionalResourceSelector(state).ratings);

  function retry() {
    if (professionalId !== undefined) void dispatch(findRatingsForProfessional({ professionalId, skip: 0 }));
  }

  return { ...ratings, hasFailed: !ratings.data && Boolean(ratings.error), retry };
}
