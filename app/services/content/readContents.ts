import { hasId } from 'app/services/hasId';
import { listIn } from 'app/services/listIn';
import { numberIn } from 'app/services/numberIn';
import { readList } from 'app/services/readList';
import { withoutNulls } from 'app/services/withoutNulls';
import { isRecord } from 'app/utils/isRecord';
import type { LibraryContent } from './LibraryContent';
import type { LibraryFilter, LibraryHome, LibrarySection } from './LibraryHome';

type Content = Partial<LibraryContent> & Pick<LibraryContent, 'id'>;

/** Fields of a content and of its authors that count as absent unless they hold a text. */
const TEXTS = new Set([
  ...['description', 'type', 'modelName', 'customIcon', 'customCTA', 'portraitCover', 'landscapeCover'],
  ...['url', 'canonicalUrl', 'name', 'title', 'photo', 'externalUrl'],
]);

function withItsTexts(record: object): Record<string, unknown> {
  const fields = Object.entries(withoutNulls(record));
  return Object.fromEntries(fields.filter(([name, value]) => !TEXTS.has(name) || typeof value === 'string'));
}

/** Nothing for a record without an id. A content without a title is kept: its picture shows, and it opens. */
function toContent<Read extends Content = LibraryContent>(record: unknown): Read | undefined {
  if (!hasId(record)) return undefined;
  const { contents, authors, duration, ...content } = withItsTexts(record);
  return {
    title: '',
    ...content,
    ...(Number(duration) >= 0 && { duration: Number(duration) }),
    ...(Array.isArray(contents) && { contents: readList(contents, toContent<LibraryContent>, 'parts') }),
    ...(Array.isArray(authors) && { authors: readList(authors, toAuthor, 'authors') }),
  } as Partial<Read> as Read;
}

const toAuthor = (record: unknown) => (isRecord(record) ? { name: '', ...withItsTexts(record) } : undefined);

export function readContent(reply: unknown): LibraryContent {
  const content = toContent(reply);
  if (!content) throw new Error('The reply holds no content');
  return content;
}

/** Nothing more is expected after an empty page, whatever its `total` says, or after one without a `total`. */
export function readContentPage<Read extends Content = LibraryContent>(reply: unknown, listName: string, skip = 0) {
  const contents = readList(listIn(reply, listName), toContent<Read>, 'contents');
  const total = contents.length > 0 ? numberIn(reply, 'total') : undefined;
  return { contents, total: total ?? skip + contents.length };
}

export function readLibrary(reply: unknown): LibraryHome {
  const sections = readList(listIn(reply, 'sections'), toSection, 'sections');
  const { filters, ...home } = withoutNulls(reply as LibraryHome);
  return { ...home, sections, filters: readList(filters ?? [], toFilter, 'filters') };
}

function toSection(record: unknown): LibrarySection | undefined {
  if (!isRecord(record)) return undefined;
  const contents = readList(record.contents ?? [], toContent<LibraryContent>, 'contents');
  return { ...withoutNulls(record), title: textOf(record.title), contents };
}

function toFilter(record: unknown): LibraryFilter | undefined {
  const { key, label } = isRecord(record) ? record : {};
  return key && typeof label === 'string' ? (withoutNulls(record) as LibraryFilter) : undefined;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
