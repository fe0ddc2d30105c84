import type { Cart, CartOptionList, CartVoucher } from './Cart';

type Option = { visible?: boolean; selected?: boolean };

/** The entries that the checkout shows. */
export function visibleOptions<Entry extends Option>(list: CartOptionList<Entry> | undefined): Entry[] {
  return list?.visible ? list.data.filter(({ visible }) => visible) : [];
}

export function hasSelectedOption(list: CartOptionList<Option> | undefined): boolean {
  return !!list?.data.some(({ selected }) => selected);
}

/** The list with these entries selected and all others, hidden ones too, deselected. */
export function selectOptions<Entry extends Option>(
  list: CartOptionList<Entry> = { visible: true, data: [] },
  isSelected: (entry: Entry) => boolean = () => false,
): CartOptionList<Entry> {
  return { ...list, data: list.data.map((entry) => ({ ...entry, selected: isSelected(entry) })) };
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
