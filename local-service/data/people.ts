import type { AccountProfile } from 'app/services/account/AccountProfile';
import type { PopulationMappingResult } from 'app/services/surveys/PopulationMappingService';
import { dayAt } from './dayAt';
import { faceUrlOf } from './faces';

/** What the real servers work out from sources that the demo lacks. Tests set it through `/_control`. */
export interface IFacts {
  /** The screening survey of coordinated care is open. */
  canAnswer: boolean;
  canAnswerNR1: boolean;
  /** Until the person has chosen a goal, the flow after the onboarding opens, even with no plan to activate. */
  hasFirstStepsLeft?: boolean;
  /** The app asks unprompted how the last session went. */
  isAskedToRateLastSession: boolean;
  isEligibleProspect: boolean;
  /** Nobody uses the account any more, so its CPF can be transferred. */
  isDormant?: boolean;
  /** The well-being index leads straight into a journey, and shows no figures. */
  isOmviResultBlocked?: boolean;
  shouldDisplayPopulationMapping: boolean;
  populationMappingResult: PopulationMappingResult['result'];
  /** How urgent care serves them: by a queue, by a number to dial, or by calling them back. */
  urgentCare: 'queue' | 'call-center' | 'call-back';
}

export interface IAccount {
  /** The id at the identity provider. */
  userId: string;
  role: 'client' | 'professional' | 'support';
  profile: AccountProfile;
  facts: IFacts;
  /** Set on the web site; the app never reads it. */
  recoveryEmail?: string;
}

export const DEFAULT_FACTS: IFacts = {
  canAnswer: false,
  canAnswerNR1: false,
  isAskedToRateLastSession: false,
  isEligibleProspect: false,
  shouldDisplayPopulationMapping: false,
  populationMappingResult: null,
  urgentCare: 'call-center',
};

interface ISeed {
  userId: string;
  role?: IAccount['role'];
  daysSinceSignUp: number;
  profile: Partial<AccountProfile> & { displayName: string; profileId: number };
  facts?: Partial<IFacts>;
}

function personal(gender: AccountProfile['gender'], birthday: string, number: string): Partial<AccountProfile> {
  const formatted = `+55 (${number.slice(0, 2)}) ${number.slice(2, 7)}-${number.slice(7)}`;
  return {
    gender,
    birthdate: `${birthday}T03:00:00.000Z`,
    phoneNumber: `+55${number}`,
    mobilePhoneData: { number, formatted, verified: true },
  };
}

const SEEDS: ISeed[] = [
  {
    userId: 'ana',
    daysSinceSignUp: 40,
    facts: { isEligibleProspect: true },
    profile: {
      profileId: 1,
      displayName: 'Ana Ribeiro',
      ...personal('F', '1992-03-14', '11987650001'),
      fiscalId: '11144477735',
      postalCode: '01310100',
      address: 'Avenida Paulista',
      addressNumber: '900',
      addressComplement: 'Apto. 42',
      neighborhood: 'Bela Vista',
      city: 'São Paulo',
      state: 'SP',
      ibgeCode: '3550308',
    },
  },
  {
    userId: 'bruno',
    daysSinceSignUp: 60,
    facts: { urgentCare: 'call-back' },
    profile: { profileId: 2, displayName: 'Bruno Tavares', ...personal('M', '1987-08-02', '21987650002') },
  },
  {
    userId: 'carla',
    daysSinceSignUp: 3,
    profile: { profileId: 3, displayName: 'Carla Menezes', ...personal('F', '1995-11-23', '31987650003') },
  },
  {
    userId: 'diego',
    daysSinceSignUp: 5,
    profile: { profileId: 4, displayName: 'Diego Farias', ...personal('NB', '1990-05-30', '41987650004') },
  },
  {
    userId: 'elisa',
    daysSinceSignUp: 45,
    facts: { urgentCare: 'queue', populationMappingResult: 'SRQ20_MEDIUM' },
    profile: { profileId: 5, displayName: 'Elisa Prado', ...personal('F', '1984-04-09', '51987650005') },
  },
  { userId: 'fabio', daysSinceSignUp: 0, profile: { profileId: 6, displayName: 'Fábio Nogueira' } },
  {
    userId: 'gabriela',
    daysSinceSignUp: 20,
    profile: {
      profileId: 7,
      displayName: 'Gabriela Duarte',
      ...personal('F', '1998-07-17', '71987650007'),
      foreign: true,
      foreignFiscalInformation: { country: 'PT', foreignFiscalId: '123456789' },
    },
  },
  {
    userId: 'heitor',
    daysSinceSignUp: 2,
    profile: { profileId: 21, displayName: 'Heitor Vasconcelos', ...personal('M', '1979-01-26', '81987650021') },
  },
  {
    userId: 'joana',
    daysSinceSignUp: 90,
    profile: {
      profileId: 14,
      displayName: 'Joana Siqueira',
      ...personal('F', '1989-09-21', '11987650014'),
      fiscalId: '39053344705',
    },
  },
  {
    userId: 'lia',
    daysSinceSignUp: 10,
    facts: { canAnswerNR1: true, shouldDisplayPopulationMapping: true },
    profile: { profileId: 27, displayName: 'Lia Fontes', ...personal('F', '1993-06-12', '85987650027') },
  },
  {
    userId: 'marcos',
    daysSinceSignUp: 120,
    profile: { profileId: 41, displayName: 'Marcos Leal', ...personal('M', '1991-06-12', '61987650041') },
  },
  {
    userId: 'nina',
    daysSinceSignUp: 8,
    facts: { isAskedToRateLastSession: true },
    profile: { profileId: 71, displayName: 'Nina Carvalho', ...personal('F', '1996-10-05', '19987650071') },
  },
  {
    userId: 'paula',
    daysSinceSignUp: 1,
    facts: { hasFirstStepsLeft: true },
    profile: { profileId: 51, displayName: 'Paula Barreto', ...personal('F', '1997-02-18', '48987650051') },
  },
  {
    userId: 'rui',
    daysSinceSignUp: 15,
    profile: { profileId: 81, displayName: 'Rui Teixeira', ...personal('M', '1982-12-03', '27987650081') },
  },
  {
    userId: 'antiga',
    daysSinceSignUp: 800,
    facts: { isDormant: true },
    profile: { profileId: 31, displayName: 'Fábio Nogueira', fiscalId: '16899535009' },
  },
  {
    userId: 'profissional',
    role: 'professional',
    daysSinceSignUp: 700,
    profile: { profileId: 8, displayName: 'Helena Martins' },
  },
  { userId: 'suporte', role: 'support', daysSinceSignUp: 900, profile: { profileId: 9, displayName: 'Igor Sampaio' } },
];

export function seedAccounts(now: Date): IAccount[] {
  return structuredClone(SEEDS).map(({ userId, role = 'client', daysSinceSignUp, profile, facts }) => ({
    userId,
    role,
    facts: { ...DEFAULT_FACTS, ...facts },
    profile: {
      id: userId,
      email: `${userId}@exemplo.com.br`,
      imageUrl: faceUrlOf(userId),
      country: 'BR',
      preferredLanguages: [],
      createdAt: dayAt(now, -daysSinceSignUp, 0),
      referrals: { referralCode: `${userId.toUpperCase()}${profile.profileId}` },
      ...profile,
    },
  }));
}
