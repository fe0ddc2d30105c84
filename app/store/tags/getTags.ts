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
      const { tags } = await TagApi.findTags(type);
      if (!Array.isArray(tags)) throw new Error('The reply holds no list of tags');
      dispatch(TagsActionCreators.success(type, tags));
    } catch (error) {
      dispatch(TagsActionCreators.failure(type, error));
    }
  };
}
