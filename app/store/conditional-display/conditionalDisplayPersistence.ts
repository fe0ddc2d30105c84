import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { ConditionalDisplayState } from './conditionalDisplayReducer';

export const conditionalDisplayPersistence: SlicePersistence<ConditionalDisplayState> = {
  key: 'conditionalDisplay',
  version: 1,
  fits: is.mapOf(is.boolean),
};
