import 'app/config/translations/lateScopes';
import { initialFilter } from 'app/services/professionals/initialFilter';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';
import { aSubscription } from 'testing/aSubscription';
import { buildFilterSections, type FilterChoices } from './filterSections';

const choices: FilterChoices = {
  plans: [aSubscription()],
  paymentOnlyWithSubscription: false,
  offersLgbtFilter: false,
  professionalTypes: [],
  mainTopics: [{ id: 1, name: 'Anxiety', type: 'main-topic', meta: { complaintIds: [7, 8] } }],
  complaints: [
    { id: 1, taxonomyId: 'maintopic-anxiety', name: 'Ansiedade' },
    { id: 2, taxonomyId: 'maintopic-unknown', name: 'Outro tema' },
  ],
};

function optionNamed(label: string, filter: ProfessionalsFilter, differences?: Partial<FilterChoices>) {
  const options = buildFilterSections(filter, { ...choices, ...differences }).flatMap((section) => section.options);
  return options.find((option) => option.label === label);
}

function press(...labels: string[]) {
  const filter = { ...initialFilter };
  for (const label of labels) Object.assign(filter, optionNamed(label, filter)?.toggle?.fields);
  return filter;
}

test.each([
  [['Todos'], 8, true],
  [['Todos', 'Homem trans'], 6, false],
  [['Todos', 'Homem trans', 'Homem trans'], 8, true],
  [['Todos', 'Todos'], 0, false],
])('pressing %j leaves %i genders on', (labels, count, isAll) => {
  const { genders } = press(...labels);
  expect([Object.values(genders).filter(Boolean).length, genders.All]).toEqual([count, isAll]);
});

test('choosing a main topic adds its reasons, and unchecking it removes them', () => {
  expect(press('Ansiedade').typeComplaints).toEqual(['maintopic-anxiety', 7, 8]);
  expect(press('Ansiedade', 'Ansiedade').typeComplaints).toEqual([]);
  expect(optionNamed('Outro tema', initialFilter)?.toggle).toEqual({
    fields: { typeComplaints: [] },
    event: { filter: 'complaint:Outrotema', value: false },
  });
});

test('only another choice unchecks a plan, and "all professionals" is missing where only the plan may pay', () => {
  expect(press('Plano Aurora', 'Plano Aurora').subscriptionId).toBe('company');
  expect(press('Plano Aurora', 'Todos os profissionais').subscriptionId).toBeNull();
  expect(optionNamed('Todos os profissionais', initialFilter, { paymentOnlyWithSubscription: true })).toBeUndefined();
});
