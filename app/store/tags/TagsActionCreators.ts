import type { SearchTag } from 'app/services/catalogs/SearchTag';
import { TagsActions } from './TagsActions';
import type { TagType } from './TagTypes';

export const TagsActionCreators = {
  request: (type: TagType) => ({ type: TagsActions.FIND_TAGS_REQUEST, payload: { type } }),
  success: (type: TagType, tags: SearchTag[]) => ({ type: TagsActions.FIND_TAGS_SUCCESS, payload: { type, tags } }),
  failure: (type: TagType, error: unknown) => ({ type: TagsActions.FIND_TAGS_FAILURE, payload: { type }, error }),
};
