/** "0612345" reads "06/12345": the first two digits name the regional council. */
export function transformLicense(license: string | null | undefined): string {
  return license?.replace(/^\d{2}(?!\/)/, '$&/') ?? '';
}
