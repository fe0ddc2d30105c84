import type { ProfessionalsFilter } from './ProfessionalsFilter';

export const initialFilter: ProfessionalsFilter = {
  typeCheckbox: [],
  typeCategories: [],
  typeSpecialties: [],
  typeComplaints: [],
  typeLanguages: [],
  typeEthnicities: [],
  typeTags: [],
  typeAges: [],
  genders: {
    CisFemale: false,
    TransFemale: false,
    CisMale: false,
    TransMale: false,
    NonBinary: false,
    FluidGender: false,
    Others: false,
    All: false,
  },
  ratings: { 5: false, 4: false, 3: false, 2: false, 1: false },
  dayTime: { 3: false, 2: false, 1: false },
  showAvailability: { Online: false, Today: false, Tomorrow: false, All: false },
  priceValues: [10, 50],
  required: [],
};

/** What the search starts from, and returns to when its filters are cleared. */
export const defaultFilters: ProfessionalsFilter = initialFilter;
