import { useIsFocused } from '@react-navigation/native';
import { InsiderTracker } from 'app/analytics/engagement/InsiderTracker';
import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { useShownProfessional } from 'app/components/booking/useShownProfessional';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import type { ProfessionalDetailsParams } from 'app/navigation/routes/professional-profile';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { Identifier } from 'app/services/Identifier';
import { normalizeFeaturedProfessionalPayload } from 'app/services/professionals/normalizeFeaturedProfessionalPayload';
import type { Professional } from 'app/services/professionals/Professional';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { findAppointments } from 'app/store/appointments/appointmentThunks';
import { RelationshipThunks } from 'app/store/customer-relationships/RelationshipThunks';
import { clearError } from 'app/store/feedback/feedbackActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import { findProfessionalById, findProfessionalBySlug } from 'app/store/professionals/professionalThunks';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAdmission } from './useAdmission';

/** Loads the professional whom the route names. */
export function useProfessionalDetails(params: ProfessionalDetailsParams, trackerParams: TrackerParams) {
  const { slug, id, selectedSubscriptionId } = params;
  const { admission, ...gate } = useAdmission();
  const held = useAppSelector((state) => professionalResourceSelector(state).data);
  const asked = slug || id || undefined;
  const key = admission && asked;
  const planId = selectedSubscriptionId || admission?.searchPlanId;

  const shown = useShownProfessional(
    key,
    (slugOrId, plan) =>
      slug
        ? findProfessionalBySlug(slug, plan, InsiderTracker.visitProfessionalDetails, true)
        : findProfessionalById(slugOrId, plan, InsiderTracker.visitProfessionalDetails),
    planId,
  );
  useFreshAppointments(key);
  useFavourites();
  useProfileView(slug && shown.professional?.slug === slug ? shown.professional : undefined, trackerParams);

  // A route that names nobody shows the professional whom the store holds.
  return { ...(gate.error ? gate : shown), planId, professional: asked ? shown.professional : admission && held };
}

/** The user's sessions decide on the plan and chat buttons. The first visit takes those that are already loaded. */
function useFreshAppointments(key: Identifier | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const areLoaded = useAppSelector((state) => state.appointments.items !== undefined);
  const formerKey = useRef<Identifier>(undefined);
  const isWatched = isFocused && key !== undefined;

  const refresh = useEffectEvent(() => {
    const isFirstVisit = formerKey.current === undefined;
    if (!isFirstVisit && formerKey.current !== key) dispatch(clearError());
    formerKey.current = key;
    if (!isFirstVisit || !areLoaded) void dispatch(findAppointments());
  });

  useEffect(() => {
    if (isWatched) refresh();
  }, [isWatched, key]);
  useAppFocusEffect(() => isWatched && dispatch(findAppointments()));
}

/** Right after a sign-in the store knows no favourites yet, and the heart would be empty. */
function useFavourites() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => currentUserSelector(state)?.userId);
  useEffect(() => {
    if (userId) void dispatch(RelationshipThunks.getUnlessKnown());
  }, [userId, dispatch]);
}

function useProfileView(professional: Professional | undefined, trackerParams: TrackerParams) {
  const wasReported = useRef(false);
  const report = useEffectEvent(({ id, featuredProfessional }: Professional) => {
    wasReported.current = true;
    const badges = normalizeFeaturedProfessionalPayload(featuredProfessional);
    ProfessionalDetailsAT.viewProfile({ professionalId: id, ...badges, ...trackerParams });
  });

  useEffect(() => {
    if (professional && !wasReported.current) report(professional);
  }, [professional]);
}
