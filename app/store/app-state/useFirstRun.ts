import { useAppSelector } from 'app/store/hooks/useAppSelector';

export const useFirstRun = () => useAppSelector((state) => state.appState.firstRun);
