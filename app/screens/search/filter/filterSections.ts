import { I18n } from 'app/config/translations/I18n';
import { GENDER_KEYS } from 'app/screens/search/state/searchArgs';
import type { Subscription } from 'app/services/account/Subscription';
import type { CatalogEntry } from 'app/services/catalogs/CatalogEntry';
import type { SearchTag } from 'app/services/catalogs/SearchTag';
import type { Identifier } from 'app/services/Identifier';
import { LGBT_TAG } from 'app/services/professionals/hasLgbtTag';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';
import type { ProfessionalType } from 'app/services/search/VelmoriProfessionalSearchServiceImplementation';

type Filter = ProfessionalsFilter;
type ListField = Extract<keyof Filter, `type${string}`>;

export interface IFilterOption {
  id: Identifier;
  label: string;
  checked: boolean;
  /** What a press changes and reports. Absent where a press does nothing. */
  toggle?: { fields: Partial<Filter>; event: { filter: string; value: boolean } };
}

interface FilterSection {
  field: keyof Filter;
  title: string;
  options: IFilterOption[];
}

/** What there is to choose from. An absent list has no section. */
export interface FilterChoices {
  plans: Subscription[];
  paymentOnlyWithSubscription: boolean;
  offersLgbtFilter: boolean;
  mainTopics?: SearchTag[];
  complaints?: CatalogEntry[];
  categories?: CatalogEntry[];
  professionalTypes: ProfessionalType[];
  specialties?: CatalogEntry[];
  ethnicities?: CatalogEntry[];
  languages?: CatalogEntry[];
}

const ALL_PLANS = 'FILTER_MODAL_ALL_PLANS_ENTRY';
const MAX_EVENT_LABEL = 100;

const GENDER_LABELS = {
  CisFemale: 'UTILS.CISGENDER_WOMAN',
  TransFemale: 'UTILS.TRANS_WOMAN',
  CisMale: 'UTILS.CISGENDER_MAN',
  TransMale: 'UTILS.TRANS_MAN',
  NonBinary: 'UTILS.NON_BINARY',
  FluidGender: 'UTILS.FLUID_GENDER',
  Others: 'UTILS.OTHERS',
  All: 'UTILS.ALL',
} as const;

const normalizeFilterLabel = (prefix: string, label: string) =>
  `${prefix}:${label.replaceAll(' ', '')}`.slice(0, MAX_EVENT_LABEL);

export function buildFilterSections(filter: Filter, choices: FilterChoices): FilterSection[] {
  const { plans, complaints, categories, specialties, ethnicities, languages } = choices;
  const section = (field: keyof Filter, title: string, options: IFilterOption[]) => ({ field, title, options });
  const list = (field: ListField, title: string, entries: CatalogEntry[], eventOf: (entry: CatalogEntry) => string) =>
    section(
      field,
      title,
      entries.map((entry) => listOption(filter, field, entry, eventOf(entry))),
    );
  const shortened = (prefix: string) => (entry: CatalogEntry) => normalizeFilterLabel(prefix, entry.name);
  const lgbt = [{ id: LGBT_TAG, name: I18n.t('UTILS.LGBT_LABEL') }];
  const types = choices.professionalTypes.map(({ key, name }) => ({ id: key, name }));
  const reasons = (complaints ?? []).map((complaint) => complaintOption(filter, complaint, choices.mainTopics));

  return [
    plans.length > 0 && section('subscriptionId', I18n.t('UTILS.SUBSCRIPTION'), planOptions(filter, choices)),
    section('showAvailability', I18n.t('UTILS.AVAILABILITY'), [immediateCareOption(filter)]),
    choices.offersLgbtFilter && list('typeTags', I18n.t('UTILS.LGBT_COMMUNITY'), lgbt, () => LGBT_TAG),
    section('genders', I18n.t('UTILS.GENDER'), genderOptions(filter)),
    reasons.length > 0 && section('typeComplaints', I18n.t('SEARCH.COMPLAINT'), reasons),
    categories?.length && list('typeCategories', I18n.t('SEARCH.PRICE_RANGE'), categories, shortened('category')),
    list('typeCheckbox', I18n.t('SEARCH.PROFESSIONAL_TYPE'), types, ({ id }) => `professionalType:${id}`),
    specialties && list('typeSpecialties', I18n.t('UTILS.SPECIALTY'), specialties, shortened('specialty')),
    ethnicities && list('typeEthnicities', I18n.t('SEARCH.ETHNICITY'), ethnicities, ({ name }) => `ethnicity:${name}`),
    languages && list('typeLanguages', I18n.t('UTILS.LANGUAGE'), languages, ({ name }) => `language:${name}`),
  ].filter((entry) => typeof entry === 'object');
}

function listOption(filter: Filter, field: ListField, { id, name }: CatalogEntry, event: string): IFilterOption {
  const chosen: Identifier[] = filter[field];
  const checked = chosen.includes(id);
  const fields = { [field]: checked ? chosen.filter((other) => other !== id) : [...chosen, id] };
  return { id, label: name, checked, toggle: id ? { fields, event: { filter: event, value: !checked } } : undefined };
}

/** One plan is chosen at a time, and only another choice unchecks it. */
function planOptions({ subscriptionId }: Filter, { plans, paymentOnlyWithSubscription }: FilterChoices) {
  const choose = (id: string | null, filter: string) => ({
    fields: { subscriptionId: id },
    event: { filter, value: true },
  });
  const options = plans.map(({ id, plan }): IFilterOption => {
    const checked = id === subscriptionId;
    return {
      id,
      label: plan.name,
      checked,
      toggle: checked ? undefined : choose(id, normalizeFilterLabel('plan', plan.name)),
    };
  });
  if (paymentOnlyWithSubscription) return options;
  const label = I18n.t('SEARCH.ALL_PROFESSIONAL');
  return [...options, { id: ALL_PLANS, label, checked: subscriptionId === null, toggle: choose(null, 'plan:all') }];
}

function immediateCareOption({ showAvailability }: Filter): IFilterOption {
  const checked = showAvailability.Online;
  const fields = { showAvailability: { ...showAvailability, Online: !checked } };
  const event = { filter: 'showAvailability:Online', value: !checked };
  return { id: 'Online', label: I18n.t('UTILS.IMMEDIATE_CARE'), checked, toggle: { fields, event } };
}

function genderOptions({ genders }: Filter): IFilterOption[] {
  return [...GENDER_KEYS, 'All' as const].map((id) => {
    const value = !genders[id];
    const next = { ...genders, ...Object.fromEntries((id === 'All' ? GENDER_KEYS : [id]).map((key) => [key, value])) };
    const fields = { genders: { ...next, All: GENDER_KEYS.every((key) => next[key]) } };
    const event = { filter: `gender:${id}`, value };
    return { id, label: I18n.t(GENDER_LABELS[id]), checked: genders[id], toggle: { fields, event } };
  });
}

/** An id such as "maintopic-anxiety" stands for a main topic, and brings that topic's reasons along. */
function complaintOption(
  filter: Filter,
  { taxonomyId: id = '', name }: CatalogEntry,
  mainTopics: SearchTag[] = [],
): IFilterOption {
  const label = normalizeFilterLabel('complaint', name);
  const option = listOption(filter, 'typeComplaints', { id, name }, label);
  if (!String(id).includes('maintopic')) return option;

  const topic = mainTopics.find((tag) => tag.name.toLowerCase() === String(id).split('-')[1]);
  const ids = [id, ...(topic?.meta?.complaintIds ?? [])];
  const value = !option.checked && topic !== undefined;
  const chosen = filter.typeComplaints;
  const typeComplaints = value ? [...chosen, ...ids] : chosen.filter((other) => !ids.includes(other));
  return { ...option, toggle: { fields: { typeComplaints }, event: { filter: label, value } } };
}
