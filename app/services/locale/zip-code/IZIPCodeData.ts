export interface IZIPCodeProvince {
  id: string;
  /** Two letters, such as "SP". */
  code: string;
  name: string;
}

export interface IZIPCodeData {
  code: string;
  localizedCountry: string;
  street: string;
  neighborhood: string;
  city: string;
  province?: IZIPCodeProvince;
  /** The complement of the address. */
  reference: string;
  /** The municipality's official code. */
  refCode: string;
}
