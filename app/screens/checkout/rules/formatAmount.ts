import { LocaleService } from 'app/services/locale/LocaleService';

/** One of the server's amounts, as it stands. Carts name their currency in either case. */
export function formatAmount(amount: number | null | undefined, currency: string | null | undefined): string {
  return LocaleService.formatPrice({ price: amount ?? 0, currency: currency?.toUpperCase() });
}
