import type { OsName } from 'app/platform/os';
import type { ProfessionalAddress } from 'app/services/appointments/Appointment';

const MAP_SEARCH: Record<OsName, string> = {
  ios: 'https://maps.apple.com/?q=',
  android: 'https://www.google.com/maps/search/?api=1&query=',
};

/** "Rua das Araucárias, 210, 80010-000 Sala 32 - Centro, Curitiba - PR". */
export function addressLine({
  street,
  number,
  postalCode,
  complement,
  neighborhood,
  city,
  state,
}: ProfessionalAddress): string {
  const parts = [
    ['', street],
    [', ', street && number],
    [', ', postalCode],
    [' ', complement],
    [' - ', neighborhood],
    [', ', city],
    [' - ', state],
  ];
  return parts.filter(([, part]) => part).reduce((line, [separator, part]) => `${line}${line && separator}${part}`, '');
}

/** Opens the phone's maps at the coordinates, or else a search for the address. */
export function mapLink(
  { latitude, longitude, street, number, complement, city }: ProfessionalAddress,
  os: OsName,
): string {
  if (latitude && longitude) return `${os === 'ios' ? 'maps:0,0?q=@' : 'geo:0,0?q='}${latitude},${longitude}`;
  return MAP_SEARCH[os] + encodeURIComponent([street, number, complement, city].join(' '));
}
