import type { SectionPage } from 'app/services/content/contentPages';
import { LibraryActions } from './LibraryActions';

export const SectionActionCreators = {
  start: (key: string) => ({ type: LibraryActions.GET_SECTION_REQUEST, payload: { key } }),
  success: (key: string, { total, data }: SectionPage, skip = 0) => ({
    type: LibraryActions.GET_SECTION_SUCCESS,
    payload: { key, total, page: data, skip },
  }),
  failure: (key: string, error: unknown) => ({ type: LibraryActions.GET_SECTION_FAILURE, payload: { key, error } }),
};
