import type { Identifier } from 'app/services/Identifier';
import { initialFilter } from './initialFilter';
import type { ProfessionalsFilter } from './ProfessionalsFilter';

type Filter = ProfessionalsFilter;
type ListField = Extract<keyof Filter, `type${string}`> | 'required';
type FlagsField = 'genders' | 'ratings' | 'dayTime' | 'showAvailability';

/** Builds a filter in a chain of calls. It works on a copy: the filter that it starts from never changes. */
export class FilterFactory {
  private filter: Filter;

  constructor(filter: Filter = initialFilter) {
    this.filter = JSON.parse(JSON.stringify(filter));
  }

  build = (): Filter => this.filter;

  addType = (type: string) => this.add('typeCheckbox', type);
  removeType = (type: string) => this.remove('typeCheckbox', type);
  setTypes = (typeCheckbox: string[]) => this.change({ typeCheckbox });

  addCategory = (id: Identifier) => this.add('typeCategories', id);
  removeCategory = (id: Identifier) => this.remove('typeCategories', id);
  setCategories = (typeCategories: Identifier[]) => this.change({ typeCategories });

  addSpecialty = (id: Identifier) => this.add('typeSpecialties', id);
  removeSpecialty = (id: Identifier) => this.remove('typeSpecialties', id);
  setSpecialties = (typeSpecialties: Identifier[]) => this.change({ typeSpecialties });

  addComplaint = (id: Identifier) => this.add('typeComplaints', id);
  removeComplaint = (id: Identifier) => this.remove('typeComplaints', id);
  setComplaints = (typeComplaints: Identifier[]) => this.change({ typeComplaints });

  addLanguage = (id: Identifier) => this.add('typeLanguages', id);
  removeLanguage = (id: Identifier) => this.remove('typeLanguages', id);
  setLanguages = (typeLanguages: Identifier[]) => this.change({ typeLanguages });

  addEthnicity = (id: Identifier) => this.add('typeEthnicities', id);
  removeEthnicity = (id: Identifier) => this.remove('typeEthnicities', id);
  setEthnicities = (typeEthnicities: Identifier[]) => this.change({ typeEthnicities });

  addTag = (id: Identifier) => this.add('typeTags', id);
  removeTag = (id: Identifier) => this.remove('typeTags', id);
  setTags = (typeTags: Identifier[]) => this.change({ typeTags });

  addAge = (id: Identifier) => this.add('typeAges', id);
  removeAge = (id: Identifier) => this.remove('typeAges', id);
  setAges = (typeAges: Identifier[]) => this.change({ typeAges });

  addRequired = (criterion: unknown) => this.add('required', criterion);
  removeRequired = (criterion: unknown) => this.remove('required', criterion);
  setRequired = (required: unknown[]) => this.change({ required });

  setGenders = (flags: Partial<Filter['genders']>) => this.setFlags('genders', flags);
  toggleGender = (key: keyof Filter['genders']) => this.toggle('genders', key);

  setRatings = (flags: Partial<Filter['ratings']>) => this.setFlags('ratings', flags);
  toggleRating = (key: keyof Filter['ratings']) => this.toggle('ratings', key);

  setDayTime = (flags: Partial<Filter['dayTime']>) => this.setFlags('dayTime', flags);
  toggleDayTime = (key: keyof Filter['dayTime']) => this.toggle('dayTime', key);

  setShowAvailability = (flags: Partial<Filter['showAvailability']>) => this.setFlags('showAvailability', flags);
  toggleShowAvailability = (key: keyof Filter['showAvailability']) => this.toggle('showAvailability', key);

  priceValues = (priceValues: Filter['priceValues']) => this.change({ priceValues });

  private change(fields: Partial<Filter>): this {
    this.filter = { ...this.filter, ...fields };
    return this;
  }

  private add(field: ListField, value: unknown): this {
    return this.change({ [field]: [...this.filter[field], value] });
  }

  private remove(field: ListField, value: unknown): this {
    return this.change({ [field]: this.filter[field].filter((entry) => entry !== value) });
  }

  private setFlags(field: FlagsField, flags: object): this {
    return this.change({ [field]: { ...this.filter[field], ...flags } });
  }

  private toggle<Field extends FlagsField>(field: Field, key: keyof Filter[Field]): this {
    return this.setFlags(field, { [key]: !this.filter[field][key] });
  }
}
