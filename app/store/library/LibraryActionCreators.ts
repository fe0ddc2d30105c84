import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { LibraryFilter, LibraryHome } from 'app/services/content/LibraryHome';
import { LibraryActions } from './LibraryActions';

export const LibraryActionCreators = {
  start: (requestId: number) => ({ type: LibraryActions.GET_LIBRARY_REQUEST, payload: { requestId } }),
  success: (requestId: number, data: LibraryHome) => ({
    type: LibraryActions.GET_LIBRARY_SUCCESS,
    payload: { data, requestId },
  }),
  failure: (requestId: number, error: unknown) => ({
    type: LibraryActions.GET_LIBRARY_FAILURE,
    payload: { error, requestId },
  }),
  changeFilters: (filters: LibraryFilter[]) => ({ type: LibraryActions.CHANGE_LIBRARY_FILTERS, payload: { filters } }),
  forgetInterests: () => ({ type: LibraryActions.FORGET_LIBRARY_INTERESTS }),
  progress: (contentId: number, percentage: number) => ({
    type: LibraryActions.UPDATE_COMPLETION,
    payload: { contentId, percentage },
  }),
  putContentOnStore: (item: LibraryContent | LibraryContent[]) => ({
    type: LibraryActions.PUT_CONTENT_STORE,
    payload: { item },
  }),
};
