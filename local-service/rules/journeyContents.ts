import type { LibraryContent } from 'app/services/content/LibraryContent';
import { CONTENTS } from 'local-service/data/contents';
import type { IAccount } from 'local-service/data/people';
import { found } from 'local-service/http/found';
import type { Service } from 'local-service/Service';
import { describeContent } from './describeContent';

/** A content of the library, with the progress that the person has made in it there. */
export function contentFor(service: Service, { profile }: IAccount, contentId: number): LibraryContent {
  const record = found(
    CONTENTS.find(({ id }) => id === contentId),
    'ContentNotFound',
  );
  return describeContent(record, service.state.libraryUseByProfile.get(profile.profileId));
}

/** A journey of contents counts by its parts. */
export const partsOf = (content: LibraryContent) => (content.contents?.length ? content.contents : [content]);

export const isFinished = (content: LibraryContent) =>
  partsOf(content).every(({ completion }) => (completion?.maxPercentage ?? 0) > 90);

export const percentageOf = (done: number, total: number) => Math.round((100 * done) / Math.max(total, 1));
