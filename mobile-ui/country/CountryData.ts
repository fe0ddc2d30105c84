import type { MaskPattern } from 'app/utils/mask';

/** ISO 3166-1 alpha-2, in upper case: "BR". */
export type CountryCode = string;

export interface CountryData {
  code: CountryCode;
  name: string;
  phone: {
    /** The dialling code with its plus sign: "+55". */
    idd: string;
    /** The ways in which a national number is written. Without any, every number of digits will do. */
    masks: readonly MaskPattern[];
  };
}
