import type { RootState } from 'app/store/RootState';
import { useSelector } from 'react-redux';

export const useAppSelector = useSelector.withTypes<RootState>();
