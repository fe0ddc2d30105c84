import { usePersistentState } from 'app/store/persistent-state/usePersistentState';

/**
 * A stored flag, on from the end of the sign-up until the triage has shown its recommendation of a professional. The
 * app sets it, but nothing reads it yet.
 */
export function useModalShowRules() {
  const [isShowModal, setIsShowModal] = usePersistentState(
    { key: 'triageProfessionalModal', timeToLive: 'forever' },
    false,
  );
  return { isShowModal, setIsShowModal };
}
