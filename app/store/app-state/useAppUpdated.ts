import { useAppSelector } from 'app/store/hooks/useAppSelector';

export const useAppUpdated = () => useAppSelector((state) => state.appState.firstRunAfterUpdate);
