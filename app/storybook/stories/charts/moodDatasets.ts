import { Environment } from 'app/config/environment/Environment';
import type { EmotionalChartDataset } from 'app/screens/moodtracker/charts/EmotionalChart';
import { MoodColors } from 'mobile-ui/colors/MoodColors';

const group = (id: string, label: string, color: string, face: string) => ({
  id,
  label,
  color,
  decoration: { imageUrl: `${Environment.APP_URL_WEB}/static/mood_tracker/emotions/${face}.png` },
});

export const datasetEmpty: EmotionalChartDataset = {
  groups: [
    group('positive', 'Positivo', MoodColors.positive, 'happy'),
    group('neutral', 'Neutro', MoodColors.neutral, 'ok'),
    group('negative', 'Negativo', MoodColors.negative, 'down'),
  ],
  yAxis: { scale: 'percentage', amount: 6 },
};

type Shares = [positive: number, neutral: number, negative: number];

function weeks(last?: Shares, current?: Shares): EmotionalChartDataset {
  const column = (label: string, shares?: Shares) => ({
    label,
    values: shares && { positive: shares[0], neutral: shares[1], negative: shares[2] },
  });
  return { ...datasetEmpty, data: [column('Semana passada', last), column('Semana atual', current)] };
}

export const dataset = weeks([20, 35, 45], [50, 35, 15]);
export const datasetSmallPercentage = weeks([0, 5, 95], [88, 7, 5]);
export const datasetMissingFirst = weeks(undefined, [50, 35, 15]);
export const datasetMissingLast = weeks([20, 35, 45]);
/** In no story. Put it in place of another dataset to try a scale of values. */
export const datasetValueY: EmotionalChartDataset = {
  ...dataset,
  yAxis: { scale: 'value', amount: 5, startingAt: 100, stoppingAt: 1000, prefix: '__PREFIX__', suffix: '__SUFFIX__' },
};

const THIS_WEEK = { label: 'Semana atual', emotions: ['Amando(a)', 'Feliz', 'Animado(a)'] };
const LAST_WEEK = { label: 'Semana passada', emotions: ['Estressado(a)', 'Sobrecarregado(a)', 'Desanimado(a)'] };

export const datasetFull = [THIS_WEEK, LAST_WEEK];
export const datasetMissingFirstData = [{ ...THIS_WEEK, emotions: [] }, LAST_WEEK];
export const datasetMissingLastData = [THIS_WEEK, { ...LAST_WEEK, emotions: [] }];

export const dataset10Items = [
  'Minhas finanças',
  'Corpo',
  'Medos e fobias',
  'Controle emocional',
  'Dor física',
  'Taumas',
  'Exercícios físicos',
  'Meu Trabalho',
  'Doente',
  'Relacionamento amoroso',
];
export const dataset1Items = dataset10Items.slice(0, 1);
export const dataset2Items = dataset10Items.slice(0, 2);
export const dataset3Items = dataset10Items.slice(0, 3);
export const dataset4Items = dataset10Items.slice(0, 4);
export const dataset5Items = dataset10Items.slice(0, 5);
