export interface DeviceLocale {
  /** Such as "America/Sao_Paulo". */
  timeZone(): string;
  /** Such as "BR"; absent when the device names no country. */
  country(): string | undefined;
}

export const locale: DeviceLocale = {
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  country: () => /-([A-Z]{2})\b/.exec(navigator.language)?.[1],
};
