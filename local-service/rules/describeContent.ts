import type { ContentCompletion, LibraryContent } from 'app/services/content/LibraryContent';
import { CONTENT_AUTHOR, CONTENTS, type IContentRecord } from 'local-service/data/contents';
import type { ILibraryUse } from 'local-service/data/libraryUse';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';

export const MODEL_NAMES = {
  audio: 'media',
  video: 'media',
  exercise: 'exercise',
  test: 'exercise',
  webview: 'webview',
  journey: 'journey',
} as const;

/** A content as the library sends it, with one profile's bookmark and progress. */
export function describeContent(record: IContentRecord, use: ILibraryUse | undefined): LibraryContent {
  const { picture: _, topics: __, author = CONTENT_AUTHOR, contentIds = [], ...content } = record;
  const parts = contentIds.flatMap((id) => CONTENTS.filter((part) => part.id === id));
  const contents = parts.map((part) => describeContent(part, use));
  const own = use?.completionById[content.id] ?? { currentPercentage: 0, maxPercentage: 0 };
  return {
    ...content,
    modelName: MODEL_NAMES[content.type],
    modelId: content.id,
    canonicalUrl: `${OWN_ADDRESS}/web/conteudos/${content.slug}`,
    portraitCover: `${OWN_ADDRESS}/web/static/covers/portrait/${content.id}.svg`,
    landscapeCover: `${OWN_ADDRESS}/web/static/covers/landscape/${content.id}.svg`,
    authors: [author],
    bookmarked: use?.bookmarkedIds.includes(content.id) ?? false,
    completion: contents.length > 0 ? completionOfParts(contents) : own,
    contents,
  };
}

function completionOfParts(parts: LibraryContent[]): ContentCompletion {
  const sum = parts.reduce((total, { completion }) => total + (completion?.maxPercentage ?? 0), 0);
  const percentage = Math.floor(sum / parts.length);
  return { currentPercentage: percentage, maxPercentage: percentage };
}
