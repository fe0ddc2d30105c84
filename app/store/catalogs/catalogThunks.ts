import { SupportedCountries } from 'app/config/tables/SupportedCountries';
import { I18n } from 'app/config/translations/I18n';
import type { CatalogEntry } from 'app/services/catalogs/CatalogEntry';
import { EthnicityApi, LanguageApi } from 'app/services/catalogs/catalogApis';
import {
  getSearchTaxonomy,
  getTaxonomyGroup,
  TaxonomyGroupContext,
  TaxonomySearchCategory,
} from 'app/services/taxonomy/TaxonomyApi';
import type { AppThunk } from 'app/store/AppThunk';
import type { CatalogName } from './createCatalogReducer';

const { Brazil } = SupportedCountries;

export const getSpecialties = (country: string = Brazil) =>
  loadOnce('specialties', country, () => getSearchTaxonomy(TaxonomySearchCategory.Specialty));

export const getComplaints = (country: string = Brazil) =>
  loadOnce('complaints', country, () => getTaxonomyGroup(TaxonomyGroupContext.ProfessionalReason));

export const getLanguages = (country: string = Brazil, lang: string = I18n.defaultLocale) =>
  loadOnce('languages', country, () => LanguageApi.getLanguages({ country, lang }));

export const getEthnicities = (country: string = Brazil, lang: string = I18n.defaultLocale) =>
  loadOnce('ethnicities', country, () => EthnicityApi.getEthnicities({ country, lang }));

/** A catalogue is the same for everybody, so its answer counts also after a sign-out. */
function loadOnce(name: CatalogName, country: string, fetch: () => Promise<CatalogEntry[]>): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { isLoading, data } = getState()[name];
    if (isLoading || data) return;
    const operation = `GET_${name.toUpperCase()}`;
    dispatch({ type: `${operation}_REQUEST`, payload: { country } });
    await fetch().then(
      (list) => dispatch({ type: `${operation}_SUCCESS`, payload: { [name]: list } }),
      (error) => dispatch({ type: `${operation}_FAILURE`, error }),
    );
  };
}
