/*
 * Picks the postal-code provider for a country and hands each operation on to it. The exported
 * instance keeps one provider for the default country, and calls that name this country share its
 * cache. The operations find their provider through loadProvider, which falls back on
 * createProvider.
 */
import { CountryLowerCase } from 'app/config/account/countries';
import { LocaleService } from 'app/services/locale/LocaleService';
import { BrazilZIPCodeProvider } from './BrazilZIPCodeProvider';

const zipCodeProviders: Partial<Record<string, typeof BrazilZIPCodeProvider>> = {
  [CountryLowerCase.Brazil]: BrazilZIPCodeProvider,
};

/** Countries are in lower case. Each operation gives nothing for a country without a provider. */
class ZIPCodeServiceImpl {
  /**
   * Must stay above `provider`, because class fields are initialized from top to bottom and the
   * next one reads this value.
   */
  private readonly defaultCountry = LocaleService.getCurrentMappedCountry(true);
  private readonly provider = createProvider(this.defaultCountry);

  /** The phone's own country always gets the same provider, and with it the addresses already looked up. */
  loadProvider(country?: string, forceDefault = false) {
    if (this.provider && this.provider.countryCode === country) return this.provider;
    // forceDefault wins over a named country: ('pt', true) looks up the default country, ('pt',
    // false) looks up 'pt'.
    return createProvider(forceDefault || !country ? this.defaultCountry : country);
  }

  getDataForCode(code: string, country?: string, forceDefault?: boolean) {
    return this.loadProvider(country, forceDefault)?.getDataForCode(code);
  }

  getPossibleProvinces(country?: string, forceDefault?: boolean) {
    return this.loadProvider(country, forceDefault)?.getPossibleProvinces();
  }

  getInputMask(country?: string, forceDefault?: boolean) {
    return this.loadProvider(country, forceDefault)?.inputMask;
  }

  validateInput(value: string, country?: string, forceDefault?: boolean) {
    return this.loadProvider(country, forceDefault)?.validateInput(value);
  }

  validateValue(value: string, country?: string, forceDefault?: boolean) {
    return this.loadProvider(country, forceDefault)?.validateValue(value);
  }
}

function createProvider(country: string): BrazilZIPCodeProvider | undefined {
  // The table holds classes, so each call makes a new instance, with an empty cache.
  const Provider = zipCodeProviders[country];
  return Provider && new Provider();
}

export const ZIPCodeService = new ZIPCodeServiceImpl();
