import type { Store } from 'redux';
import type { AppDispatch } from './AppThunk';
import type { RootState } from './RootState';

export type AppStore = Store<RootState> & { dispatch: AppDispatch };
