import { DEMO_PASSWORD } from 'local-service/data/DEMO_PASSWORD';

const person = (user: string, firstName: string) => ({
  email: `${user}@exemplo.com.br`,
  password: DEMO_PASSWORD,
  firstName,
});

/** The people whom the local service starts with (`local-service/data/people.ts`). */
export const people = {
  /** Pays for herself; has had three sessions and has one tomorrow; 20 messages in her feed, 3 of them unseen. */
  ana: { ...person('ana', 'Ana'), cpf: '111.444.777-35', birthday: '14/03/1992', phoneNumber: '+5511987650001' },
  /** An active company plan, activated with his own e-mail. */
  bruno: person('bruno', 'Bruno'),
  /** A company plan that still asks for her company e-mail. */
  carla: person('carla', 'Carla'),
  /** A company plan whose terms are still to accept. */
  diego: person('diego', 'Diego'),
  /** In coordinated care, with a journey running. */
  elisa: person('elisa', 'Elisa'),
  /** Just signed up: no phone, no personal data, an empty feed. */
  fabio: person('fabio', 'Fábio'),
  /** A foreigner with a monthly plan of her own. */
  gabriela: { ...person('gabriela', 'Gabriela'), country: 'PT', foreignFiscalId: '123456789' },
  /** A screening plan: he has answered its questionnaire and has its session still to book. */
  heitor: person('heitor', 'Heitor'),
  /** Has a session in every state. */
  joana: person('joana', 'Joana'),
  /** A screening plan, with its questionnaire, the check-up and the NR-1 survey still to answer. */
  lia: person('lia', 'Lia'),
  /** A membership and a fortnightly plan of his own. */
  marcos: person('marcos', 'Marcos'),
  /** Had her first session yesterday; the sheet that asks about it opens over her home. */
  nina: person('nina', 'Nina'),
  /** No plan; the flow after the onboarding opens over her home. */
  paula: person('paula', 'Paula'),
  /** His plan's care team chooses for him: neither the search nor a profile opens. */
  rui: person('rui', 'Rui'),
  /** The app refuses her sign-in. */
  professional: person('profissional', 'Helena'),
  /** May open a session for somebody else. */
  support: person('suporte', 'Igor'),
};

/** A company e-mail is any address that ends in "@exemplo.com.br" and that no colleague has used. */
export const companyCodes = {
  noQuestions: 'EMPRESA10',
  asksEmail: 'EMPRESA20',
  asksEmailWithTerms: 'EMPRESA30',
  termsOnly: 'EMPRESA40',
  coordinatedCare: 'CUIDADO10',
  screeningWithCpfAndTerms: 'CUIDADO30',
};

export const FREE_CPF = '529.982.247-25';
