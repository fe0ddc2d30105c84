import type { SectionQuery } from 'app/services/content/LibraryHome';
import md5 from 'blueimp-md5';

/** The key of a section in the store. The order of the query's fields counts. */
export const extractQueryKey = (query: SectionQuery) => md5(JSON.stringify(query, null, 2));
