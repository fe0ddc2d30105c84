import type { Cart, CartOptionList, CartVoucher } from './Cart';

type Option = { visible?: boolean | null; selected?: boolean | null };
/** A server may write `null` for a list that it doesn't have, or for its entries. */
type OptionalList<Entry> = { visible?: boolean | null; data?: Entry[] | null } | null | undefined;

/** The entries that the checkout shows. */
export function visibleOptions<Entry extends Option>(list: OptionalList<Entry>): Entry[] {
  return list?.visible ? (list.data ?? []).filter(({ visible }) => visible) : [];
}

export function selectedOption<Entry extends Option>(list: OptionalList<Entry>): Entry | undefined {
  return list?.data?.find(({ selected }) => selected);
}

/** The list with these entries selected and all others, hidden ones too, deselected. */
export function selectOptions<Entry extends Option>(
  list: OptionalList<Entry>,
  isSelected: (entry: Entry) => boolean = () => false,
): CartOptionList<Entry> {
  const data = (list?.data ?? []).map((entry) => ({ ...entry, selected: isSelected(entry) }));
  return { ...list, visible: list?.visible ?? true, data };
}

/** The cart's vouchers, deselected, followed by this code as the selected one. */
export function withVoucher({ vouchers, currency }: Cart, code: string): CartOptionList<CartVoucher> {
  const before = selectOptions(vouchers);
  const added = {
    id: code,
    currency,
    type: 'voucher',
    title: code,
    orderBy: 1,
    visible: true,
    selected: true,
  } as const;
  return { ...before, data: [...before.data, added] };
}
