import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { appStateAppReadySelector } from './appStateSelectors';

export const useAppReady = () => useAppSelector(appStateAppReadySelector);
