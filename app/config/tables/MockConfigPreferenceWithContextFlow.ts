/** The triage bot's flow, the link that opens it, and how many professionals it recommends. */
export const MockConfigPreferenceWithContextFlow = {
  flowId: '100',
  deeplink: 'velmori://triage/pellix?flowId=100',
  limitProfessionals: 3,
};
