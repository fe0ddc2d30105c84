import { SAMPLES } from 'app/storybook/SAMPLES';
import { plainLetters } from 'mobile-ui/fuzzy-search/plainLetters';

const TALKS = [
  ['O que é a preocupação', 220],
  ['Quando pensar demais cansa', 204],
  ['O que está ao seu alcance', 304],
  ['Uma hora para se preocupar', 212],
  ['Respirar antes de reagir', 219],
  ['Pensamentos não são fatos', 246],
  ['A preocupação e o sono', 272],
  ['Um ritual para dormir', 269],
  ['Pequenas pausas no dia', 198],
  ['Cuidar de si sem culpa', 250],
  ['Seguindo em frente', 225],
] as const;
const HEARD_COUNT = 2;
const WITHOUT_A_PAGE = 730;

/** The contents of a journey, as the server sends them. */
export const sampleAudios = TALKS.map(([title, duration], index) => {
  const id = 726 + index;
  const slug = `725-${plainLetters(title).replaceAll(' ', '-')}`;
  const partialCanonicalUrl = `/conteudo/audio/${slug}/`;
  const percentage = index < HEARD_COUNT ? 100 : 0;
  return {
    id,
    modelId: 578 + index,
    modelName: 'media',
    type: 'audio',
    title,
    duration,
    slug,
    partialCanonicalUrl,
    ...(id !== WITHOUT_A_PAGE && { canonicalUrl: SAMPLES.site + partialCanonicalUrl }),
    url: `${SAMPLES.site}/media/${slug}/index.m3u8`,
    completion: { currentPercentage: percentage, maxPercentage: percentage },
    description: null,
    coverImageUrl: null,
    thumb: null,
    portraitCover: null,
    landscapeCover: null,
    customIcon: null,
    customCTA: null,
    authors: [],
    contents: [],
    noSpeedControl: false,
    bookmarked: false,
  };
});
