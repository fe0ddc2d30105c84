export interface PhoneRecord {
  /** The code of the chosen country. */
  country: string;
  /** The international prefix, such as "+55". Followed by `number`, it is the full number. */
  idd: string;
  /** The national number, digits only. */
  number: string;
  /** As it is shown. */
  formatted: string;
}
