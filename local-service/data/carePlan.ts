import { PROFESSIONALS } from './professionals';

/** What every coordinated-care journey of the demo consists of. */
export const CARE_PLAN = {
  title: 'Cuidando da ansiedade',
  therapySessions: 8,
  psychiatrySessions: 2,
  /** The ids of each week's contents. */
  weeks: [
    [30, 33],
    [32, 20],
    [37, 46],
  ],
  /** The day of the journey on which each evaluation opens. */
  evaluationDays: [7, 28, 56],
  prescription: {
    title: 'Orientações para o sono',
    path: '/web/receita-de-exemplo',
    professionalName: PROFESSIONALS.otavio.displayName,
    professionalLicense: `CRM ${PROFESSIONALS.otavio.license}`,
    day: 3,
  },
};
