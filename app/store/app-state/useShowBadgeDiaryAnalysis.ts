import { useAppSelector } from 'app/store/hooks/useAppSelector';

export const useShowBadgeDiaryAnalysis = () => useAppSelector((state) => state.appState.showBadgeDiaryAnalysis);
