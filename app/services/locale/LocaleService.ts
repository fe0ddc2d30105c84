import { CountryLowerCase } from 'app/config/account/countries';
import { locale } from 'app/platform/locale';
import { keepFormatters } from 'app/utils/keepFormatters';
import { BrazilDocumentProvider, type DocumentKind } from './documents/BrazilDocumentProvider';
import { countryDocumentsProviders } from './documents/countryDocumentsProviders';

interface Price {
  price: number;
  currency?: string | null;
  options?: Intl.NumberFormatOptions;
}

const priceFormat = keepFormatters((options: Intl.NumberFormatOptions) => new Intl.NumberFormat('pt-BR', options));

export const LocaleService = {
  getTimezone(): string {
    return locale.timeZone();
  },

  /**
   * The phone's country in lower case. With `onlySupported`, it is Brazil if the app does not know the documents of
   * that country, since many people in Brazil set their phone to English.
   */
  getCurrentMappedCountry(onlySupported = false): string {
    const country = locale.country()?.toLowerCase();
    return country && (!onlySupported || countryDocumentsProviders[country]) ? country : CountryLowerCase.Brazil;
  },

  /** Such as "R$ 120,00". */
  formatPrice({ price, currency, options }: Price): string {
    return priceFormat({
      style: 'currency',
      currency: currency || 'BRL',
      // Older engines refuse a maximum below the currency's usual two digits, unless the minimum follows.
      minimumFractionDigits: Math.min(2, options?.maximumFractionDigits ?? 2),
      ...options,
    }).format(price);
  },

  documentValidate(value: string, country: string, kind?: DocumentKind): boolean {
    return countryDocumentsProviders[country.toLowerCase()]?.shared.validate(value, kind) ?? false;
  },

  documentInputMask(value: string, country: string, kind?: DocumentKind): string | undefined {
    return countryDocumentsProviders[country.toLowerCase()]?.shared.getMask(value, kind);
  },

  /** Writes a whole CPF or CNPJ, bare or not, with its mask. */
  applyMask(value: string): string {
    const digits = LocaleService.removeMask(value);
    return BrazilDocumentProvider.shared.applyMask(digits, digits.length > 11 ? 'CNPJ' : 'CPF');
  },

  removeMask(value: string): string {
    return BrazilDocumentProvider.shared.removeMask(value);
  },
};
