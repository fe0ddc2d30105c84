interface ICardRecord {
  id: string;
  /** One of `TEST_CARDS`. */
  number: string;
  name: string;
  expMonth: number;
  expYear: number;
  /** Set once the card has been put into a cart. */
  userId?: string;
  /** A new card belongs to its cart alone, until it has paid and its owner wants it kept. */
  onlyInCart?: { id: string; save: boolean };
}

/** The only numbers that the local processor takes, with any future expiry and any code. */
export const TEST_CARDS = {
  visa: '4242424242424242',
  mastercard: '5555555555554444',
  declined: '4000000000000002',
  /** Its bank asks for a confirmation on a page. */
  asksToConfirm: '4000002500003155',
};

export function seedCards(now: Date): ICardRecord[] {
  const card = { userId: 'ana', name: 'ANA RIBEIRO', expMonth: 12, expYear: now.getFullYear() + 3 };
  return [
    { id: 'card_1', number: TEST_CARDS.visa, ...card },
    { id: 'card_2', number: TEST_CARDS.mastercard, ...card },
  ];
}

export function describeCard({ number, name, expMonth, expYear }: ICardRecord) {
  return { last4: number.slice(-4), brand: number.startsWith('4') ? 'Visa' : 'MasterCard', name, expMonth, expYear };
}
