export const CreateJourneyCardABKeys = {
  key: 'JOURNEY_CREATE_CARD_AB_TEST' as const,
  variants: { control: 'hide-card', A: 'show-card' },
};
