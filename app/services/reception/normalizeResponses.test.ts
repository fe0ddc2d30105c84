import { normalizeResponses, type ReceptionScreenAnswer } from './normalizeResponses';

const ALL: ReceptionScreenAnswer[] = [
  { reasonsScreen: ['Ansiedade', { Outro: 'Mudança' }] },
  { therapyScreen: 'no' },
  { medicinesScreen: 'yes' },
  { whichMedicineScreen: 'Chá' },
  { difficultiesScreen: '' },
];
const SENT = {
  otherReasonsForTherapy: 'Mudança',
  hasTakenMedication: true,
  alreadyHadTherapy: false,
  reasonsForTherapy: ['Ansiedade'],
  medicationName: 'Chá',
  pointOfLife: '',
};

test.each<[string, ReceptionScreenAnswer[], boolean, object]>([
  ['all answers', ALL, false, SENT],
  ['earlier sessions count over the answer', ALL, true, { ...SENT, alreadyHadTherapy: true }],
  ['an empty free text alone', [{ reasonsScreen: [{ Outro: '' }] }], false, { reasonsForTherapy: [] }],
  ['no reason checked', [{ reasonsScreen: [] }], false, {}],
  ['no answers', [], true, {}],
])('the answers that are sent: %s', (_case, answers, isTherapyKnown, expected) => {
  expect(normalizeResponses(answers, isTherapyKnown)).toEqual(expected);
});
