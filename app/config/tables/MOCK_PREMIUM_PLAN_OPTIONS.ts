export interface PremiumPlanOption {
  /** The id of the plan that it describes. */
  id: string;
  subscriptionPeriod: 'yearly' | 'monthly';
  subscriptionDescription: string;
  /** Lower case. */
  country: string;
  localizedPrices: {
    currency: string;
    price: number;
    /** `value` is a percentage. */
    productDiscount: { value: number; description: string } | null;
    perk: string;
  }[];
  definition: { title: string; perks: string[] };
}

const definition = {
  title: 'Vantagens de ser um Membro Velmori',
  perks: [
    'Acesso completo à biblioteca de conteúdo Velmori',
    'Histórico ilimitado de suas marcações de humor diárias',
    'Fácil acesso a toda comunidade de psicólogos, psicanalistas, terapeutas e coaches',
    'Atendimento prioritário pela nossa equipe de suporte',
  ],
};

/** No mock, but the built-in default: the membership's plans, whose perks the checkout lists. */
export const MOCK_PREMIUM_PLAN_OPTIONS: PremiumPlanOption[] = [
  {
    id: 'membro-anual',
    subscriptionPeriod: 'yearly',
    subscriptionDescription: 'Anual',
    country: 'br',
    localizedPrices: [
      {
        currency: 'BRL',
        price: 99,
        productDiscount: { value: 45, description: 'Economize 45%' },
        perk: 'Cobrança anual',
      },
    ],
    definition,
  },
  {
    id: 'membro-mensal',
    subscriptionPeriod: 'monthly',
    subscriptionDescription: 'Mensal',
    country: 'br',
    localizedPrices: [{ currency: 'BRL', price: 14.99, productDiscount: null, perk: 'Cobrança mensal' }],
    definition,
  },
];
