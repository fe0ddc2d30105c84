import { LocaleService } from 'app/services/locale/LocaleService';

/** Writes one of the server's amounts, unchanged. Carts name their currency in upper or lower case. */
export function formatAmount(amount: number | null | undefined, currency: string | null | undefined): string {
  return LocaleService.formatPrice({ price: amount ?? 0, currency: currency?.toUpperCase() });
}
