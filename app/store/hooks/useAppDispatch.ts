import type { AppDispatch } from 'app/store/AppThunk';
import { useDispatch } from 'react-redux';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
