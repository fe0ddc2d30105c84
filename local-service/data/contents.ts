import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { ARTICLES } from './articles';
import type { PictureName } from './pictures';
import { PROFESSIONALS } from './professionals';

export interface IContentRecord {
  id: number;
  slug: string;
  title: string;
  description: string;
  type: 'webview' | 'journey';
  picture: PictureName;
  topics: string[];
  /** Seconds. */
  duration: number;
  url?: string;
  /** Of a journey. */
  contentIds?: number[];
}

const READING_SECONDS = 60;
const { helena } = PROFESSIONALS;

export const CONTENT_AUTHOR = {
  id: 1,
  accountId: helena.id,
  name: helena.displayName,
  title: 'Psicóloga',
  photo: helena.imageUrl,
};

export const CONTENTS: IContentRecord[] = [
  ...ARTICLES.map(({ paragraphs: _, ...article }) => ({
    ...article,
    type: 'webview' as const,
    duration: READING_SECONDS,
    url: `${OWN_ADDRESS}/web/artigos/${article.slug}`,
  })),
  {
    id: 20,
    slug: 'dias-mais-leves',
    title: 'Dias mais leves',
    description: 'Três leituras curtas para desacelerar, no seu ritmo.',
    type: 'journey',
    picture: 'sun',
    topics: ['reason:anxiety', 'reason:happiness'],
    duration: 3 * READING_SECONDS,
    contentIds: [2, 3, 6],
  },
];

export const LIBRARY_SECTIONS = [
  { title: 'Para desacelerar', any: ['reason:anxiety', 'reason:sleep'] },
  { title: 'Cuidar de você', any: ['reason:happiness'] },
  { title: 'Trabalho e relações', any: ['reason:career-change', 'reason:love-relationship'] },
];
