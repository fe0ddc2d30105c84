import type { SearchTag } from 'app/services/catalogs/SearchTag';
import type { ActionOf } from 'app/store/ActionOf';
import type { CatalogState } from 'app/store/catalogs/CatalogState';
import { createReducer } from 'app/store/createReducer';
import type { TagsActionCreators } from './TagsActionCreators';
import { TagsActions } from './TagsActions';
import { type TagType, TagTypes } from './TagTypes';

type TagsState = Record<TagType, CatalogState<SearchTag>>;

const initialState: TagsState = {
  [TagTypes.MainTopic]: { isLoading: false },
  [TagTypes.Subtopic]: { isLoading: false },
  [TagTypes.Specialty]: { isLoading: false },
};

const change = (state: TagsState, type: TagType, fields: CatalogState<SearchTag>) => ({
  ...state,
  [type]: { ...state[type], ...fields },
});

export const tagsReducer = createReducer<TagsState, ActionOf<typeof TagsActionCreators>>(initialState, {
  [TagsActions.FIND_TAGS_REQUEST]: (state, { payload }) => change(state, payload.type, { isLoading: true }),
  [TagsActions.FIND_TAGS_SUCCESS]: (state, { payload }) =>
    change(state, payload.type, { isLoading: false, error: undefined, data: payload.tags }),
  [TagsActions.FIND_TAGS_FAILURE]: (state, { payload, error }) =>
    change(state, payload.type, { isLoading: false, error }),
});
