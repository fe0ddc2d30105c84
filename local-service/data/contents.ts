import type { ContentAuthor, LibraryContent } from 'app/services/content/LibraryContent';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { ARTICLES } from './articles';
import { type PictureName, pictures } from './pictures';
import { PROFESSIONALS } from './professionals';
import { RECORDING_SECONDS, RECORDINGS } from './recordings';

export interface IContentRecord extends Pick<LibraryContent, 'url' | 'customIcon' | 'customCTA' | 'noSpeedControl'> {
  id: number;
  slug: string;
  title: string;
  description: string;
  type: 'webview' | 'journey' | 'audio' | 'video' | 'exercise' | 'test';
  picture: PictureName;
  topics: string[];
  /** In seconds. */
  duration: number;
  author?: ContentAuthor;
  /** The contents of a journey, in their order. */
  contentIds?: number[];
}

const READING_SECONDS = 60;
const { helena } = PROFESSIONALS;

/** An author who is a professional of the service: the app opens their profile. */
export const CONTENT_AUTHOR: ContentAuthor = {
  id: 1,
  accountId: helena.id,
  name: helena.displayName,
  title: 'Psicóloga',
  photo: helena.imageUrl,
};

/** An author from outside the service: the app opens their web page. */
const GUEST_AUTHOR: ContentAuthor = {
  id: 2,
  name: 'Estúdio Sereno',
  title: 'Sons para relaxar',
  photo: pictures.url('headphone'),
  externalUrl: `${OWN_ADDRESS}/web/estudio-sereno`,
};

const slugOf = (title: string) =>
  title
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .replaceAll(' ', '-')
    .toLowerCase();

const SINGLE_CONTENTS: IContentRecord[] = [
  ...RECORDINGS.map(
    ([id, title, description, file, picture, topics]): IContentRecord => ({
      id,
      slug: slugOf(title),
      title,
      description,
      picture,
      topics,
      type: file.endsWith('.mp4') ? 'video' : 'audio',
      duration: RECORDING_SECONDS[file],
      url: `${OWN_ADDRESS}/recordings/${file}`,
      ...(file === 'bells.mp3' && { customIcon: 'meditation', customCTA: 'Meditar agora' }),
      ...(file === 'rain.mp3' && { noSpeedControl: true, author: GUEST_AUTHOR }),
    }),
  ),
  ...ARTICLES.map(({ paragraphs: _, ...article }) => ({
    ...article,
    type: 'webview' as const,
    duration: READING_SECONDS,
    url: `${OWN_ADDRESS}/web/artigos/${article.slug}`,
  })),
  {
    id: 53,
    slug: 'como-anda-a-sua-ansiedade',
    title: 'Como anda a sua ansiedade?',
    description: 'Três perguntas para reparar em como você tem se sentido. Não é um diagnóstico.',
    type: 'test',
    picture: 'worried',
    topics: ['reason:anxiety', 'content:misc'],
    duration: 120,
    url: `${OWN_ADDRESS}/web/forms/worry-test`,
  },
  {
    id: 54,
    slug: 'tres-coisas-boas',
    title: 'Três coisas boas',
    description: 'Um exercício de escrita para terminar o dia lembrando do que fez bem.',
    type: 'exercise',
    picture: 'pencil',
    topics: ['reason:happiness'],
    duration: 180,
    url: `${OWN_ADDRESS}/web/forms/three-good-things`,
  },
];

function journey(
  fields: Omit<IContentRecord, 'type' | 'slug' | 'duration'> & { contentIds: number[] },
): IContentRecord {
  const parts = SINGLE_CONTENTS.filter(({ id }) => fields.contentIds.includes(id));
  const duration = parts.reduce((sum, part) => sum + part.duration, 0);
  return { ...fields, type: 'journey', slug: slugOf(fields.title), duration };
}

const JOURNEYS = [
  journey({
    id: 20,
    title: 'Dias mais leves',
    description: 'Três leituras curtas para desacelerar, no seu ritmo.',
    picture: 'sun',
    topics: ['reason:anxiety', 'reason:happiness'],
    contentIds: [2, 3, 6],
  }),
  journey({
    id: 21,
    title: 'Sete passos para a calma',
    description:
      'A ansiedade costuma chegar primeiro no corpo: a respiração encurta, os ombros sobem, o sono demora. Nesta jornada você experimenta sete práticas curtas, uma por dia ou todas de uma vez, e descobre quais funcionam melhor para você. Não existe jeito certo de fazer. Se perder um dia, é só continuar de onde parou.',
    picture: 'compass',
    topics: ['reason:anxiety'],
    contentIds: [30, 36, 32, 2, 43, 46, 37],
  }),
  journey({
    id: 22,
    title: 'Dormir melhor',
    description: 'Uma leitura e três sons para preparar a noite.',
    picture: 'calm',
    topics: ['reason:sleep'],
    contentIds: [3, 35, 31, 41],
  }),
];

/** Mixed, so that every row of the library shows several kinds. */
export const CONTENTS: IContentRecord[] = [
  ...SINGLE_CONTENTS.toSorted((a, b) => (a.id % 10) - (b.id % 10)),
  ...JOURNEYS,
];

interface ISectionRecord {
  title: string;
  theme: string;
  tag?: string;
  any?: string[];
  types?: IContentRecord['type'][];
}

export const LIBRARY_SECTIONS: ISectionRecord[] = [
  { title: 'Para desacelerar', theme: 'calm', any: ['reason:anxiety'] },
  { title: 'Jornadas', theme: 'morning', types: ['journey'] },
  { title: 'Para dormir', theme: 'night', any: ['reason:sleep'] },
  { title: 'Cuidar de você', theme: 'morning', tag: 'omvi', any: ['reason:happiness'] },
  {
    title: 'Trabalho e relações',
    theme: 'warm',
    any: ['reason:career-change', 'reason:love-relationship', 'reason:family-conflicts'],
  },
];
