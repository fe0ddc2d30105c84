/** The host of a web address, without port and without a leading "www.". Empty for any other text. */
export function domainOf(address: string): string {
  return address.match(/^https?:\/\/(?:www\.)?([^/:?#]+)/i)?.[1]?.toLowerCase() ?? '';
}
