import { usePersistentState } from 'app/store/persistent-state/usePersistentState';

/** On from the end of the sign-up until the triage has shown its recommendation of a professional. */
export function useModalShowRules() {
  const [isShowModal, setIsShowModal] = usePersistentState(
    { key: 'triageProfessionalModal', timeToLive: 'forever' },
    false,
  );
  return { isShowModal, setIsShowModal };
}
