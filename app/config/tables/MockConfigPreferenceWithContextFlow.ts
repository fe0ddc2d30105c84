/** No mock, but the built-in default: the triage bot's flow, its link, and how many professionals it recommends. */
export const MockConfigPreferenceWithContextFlow = {
  flowId: '100',
  deeplink: 'velmori://triage/pellix?flowId=100',
  limitProfessionals: 3,
};
