/*
 * Turns a Brazilian postal code into an address by asking an outside lookup service and matching
 * the state in its answer against the app's own list of provinces. A lookup runs from
 * getDataForCode through getData to toAddress, and only a finished address enters the cache. The
 * cache and the province list belong to the instance, so they last as long as the provider does.
 */
import { CountryLowerCase } from 'app/config/account/countries';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { isSuccess } from 'app/services/http/isSuccess';
import { sendRequest } from 'app/services/http/sendRequest';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import { isRecord } from 'app/utils/isRecord';
import { mask } from 'app/utils/mask';
import type { IZIPCodeData, IZIPCodeProvince } from './IZIPCodeData';
import { NonexistentZIPCodeError } from './zipCodeErrors';

const BRAZIL_COUNTRY_ID = 1;
const CODE_LENGTH = 8;

export class BrazilZIPCodeProvider {
  readonly countryCode: string = CountryLowerCase.Brazil;
  readonly inputMask = '99999-999';
  /**
   * Keyed by the bare digits, so "01310-100" and "01310100" share one entry.
   */
  private readonly cache = new Map<string, IZIPCodeData>();
  private provinces?: IZIPCodeProvince[];

  sanitize(text: string): string {
    return mask.digits(text);
  }

  /** The lookup service is somebody else's, so the request carries none of the app's headers. */
  async getData(code: string): Promise<Record<string, unknown>> {
    const reply = await sendRequest({
      method: 'GET',
      url: `${Environment.POSTAL_CODE_URL}ws/${this.sanitize(code)}/json/`,
    });
    // An empty body has to be caught before JSON.parse, which would throw a SyntaxError on it.
    if (!isSuccess(reply) || reply.text === '') throw new Error(reply.statusText);
    const answer: unknown = JSON.parse(reply.text);
    if (!isRecord(answer)) throw new Error('The reply holds no address');
    return answer;
  }

  async getDataForCode(code: string): Promise<IZIPCodeData> {
    const digits = this.sanitize(code);
    const known = this.cache.get(digits);
    if (known) return known;
    try {
      const answer = await this.getData(digits);
      // A code that does not exist comes back as a successful reply with `erro` set, perhaps as
      // the text "true", so a truthy value is enough. Throwing here keeps the miss out of the
      // cache.
      if (answer.erro) throw new NonexistentZIPCodeError('CEP não existe');
      const address = toAddress(answer, await this.getPossibleProvinces());
      this.cache.set(digits, address);
      return address;
    } catch (error) {
      LoggerService.debug(error);
      throw error;
    }
  }

  async getPossibleProvinces(): Promise<IZIPCodeProvince[]> {
    // Set only once the request has succeeded, so a failed load is tried again by the next call.
    if (!this.provinces) {
      const regions = await ProfessionalSearchService.getCountryRegions(BRAZIL_COUNTRY_ID);
      this.provinces = regions.map(({ id, code, name }) => ({ id: String(id), code, name }));
    }
    return this.provinces;
  }

  validateInput(value: string): boolean {
    return this.sanitize(value).length === CODE_LENGTH;
  }

  async validateValue(value: string): Promise<boolean> {
    return this.validateInput(value);
  }
}

function toAddress(answer: Record<string, unknown>, provinces: IZIPCodeProvince[]): IZIPCodeData {
  // A missing or null field becomes '', so a reply without `complemento` gives an empty reference.
  const text = (field: string) => String(answer[field] ?? '');
  return {
    code: text('cep'),
    localizedCountry: 'Brasil',
    street: text('logradouro'),
    neighborhood: text('bairro'),
    city: text('localidade'),
    province: provinces.find(({ code }) => code === answer.uf),
    reference: text('complemento'),
    refCode: text('ibge'),
  };
}
