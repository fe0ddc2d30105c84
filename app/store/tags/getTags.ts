import { TagApi } from 'app/services/catalogs/catalogApis';
import type { AppThunk } from 'app/store/AppThunk';
import { TagsActionCreators } from './TagsActionCreators';
import type { TagType } from './TagTypes';

/** Fetches the tags of a type once, and again only after a failure. */
export function getTags(type: TagType): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { isLoading, data } = getState().tags[type];
    if (isLoading || data) return;
    dispatch(TagsActionCreators.request(type));
    try {
      dispatch(TagsActionCreators.success(type, await TagApi.findTags(type)));
    } catch (error) {
      dispatch(TagsActionCreators.failure(type, error));
    }
  };
}
