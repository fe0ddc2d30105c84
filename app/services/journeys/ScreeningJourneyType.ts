/** The topics that a screening can result in. */
export const ScreeningJourneyType = {
  TMC: 'TMC',
  MODERATE_DEPRESSION: 'MODERATE_DEPRESSION',
  SEVERE_DEPRESSION: 'SEVERE_DEPRESSION',
  ANXIETY: 'ANXIETY',
  ANXIETY_STEP: 'ANXIETY_STEP',
  EXHAUSTION: 'EXHAUSTION',
  OMVI: 'OMVI',
  LIFE_QUALITY: 'LIFE_QUALITY',
  TRAUMA: 'TRAUMA',
  SUICIDE: 'SUICIDE',
  NOT_ELIGIBLE_FOR_JOURNEY: 'NOT_ELIGIBLE_FOR_JOURNEY',
  SUBSTANCE_ABUSE: 'SUBSTANCE_ABUSE',
  PREGNANCY: 'PREGNANCY',
} as const;
export type ScreeningJourneyType = keyof typeof ScreeningJourneyType;

/** What the servers call the journey of each topic. */
export const ScreeningJourneyTypeTitles: Partial<Record<ScreeningJourneyType, string>> = {
  TMC: 'Transtorno Mental Comum Leve',
  MODERATE_DEPRESSION: 'Depressão Moderada',
  SEVERE_DEPRESSION: 'Depressão Grave',
  ANXIETY: 'Ansiedade',
  ANXIETY_STEP: 'Ansiedade Step +',
  EXHAUSTION: 'Exaustão',
  OMVI: 'OMVI',
  LIFE_QUALITY: 'Qualidade de Vida',
  TRAUMA: 'Trauma',
  NOT_ELIGIBLE_FOR_JOURNEY: 'Não elegível para jornada',
  SUBSTANCE_ABUSE: 'Uso de substâncias',
  PREGNANCY: 'Gestação',
};
