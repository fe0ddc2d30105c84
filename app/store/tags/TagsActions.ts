import { actionTypes } from 'app/store/actionTypes';

export const TagsActions = actionTypes(['FIND_TAGS_REQUEST', 'FIND_TAGS_SUCCESS', 'FIND_TAGS_FAILURE']);
