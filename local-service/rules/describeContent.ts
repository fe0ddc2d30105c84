import type { LibraryContent } from 'app/services/content/LibraryContent';
import { CONTENT_AUTHOR, CONTENTS, type IContentRecord } from 'local-service/data/contents';
import type { ILibraryUse } from 'local-service/data/libraryUse';
import { pictures } from 'local-service/data/pictures';

/** A content as the library sends it, with one profile's bookmark and progress. */
export function describeContent(record: IContentRecord, use: ILibraryUse | undefined): LibraryContent {
  const { picture, topics: _, contentIds = [], ...content } = record;
  return {
    ...content,
    modelName: content.type,
    modelId: content.id,
    canonicalUrl: content.url,
    portraitCover: pictures.url(picture, 'portrait'),
    landscapeCover: pictures.url(picture, 'landscape'),
    authors: [CONTENT_AUTHOR],
    bookmarked: use?.bookmarkedIds.includes(content.id) ?? false,
    completion: use?.completionById[content.id] ?? { currentPercentage: 0, maxPercentage: 0 },
    contents: CONTENTS.filter(({ id }) => contentIds.includes(id)).map((part) => describeContent(part, use)),
  };
}
