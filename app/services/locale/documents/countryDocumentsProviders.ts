/*
 * Maps a country to the class of its document provider; callers create the instance themselves.
 */
import { CountryLowerCase } from 'app/config/account/countries';
import { BrazilDocumentProvider } from './BrazilDocumentProvider';

export const countryDocumentsProviders: Partial<Record<string, typeof BrazilDocumentProvider>> = {
  [CountryLowerCase.Brazil]: BrazilDocumentProvider,
};
