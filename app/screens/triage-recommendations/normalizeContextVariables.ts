/** What the triage found out. The bot's keys are whole names with dots in them, not paths. */
export function normalizeContextVariables(variables?: Record<string, unknown>) {
  const read = (key: string) => variables?.[`steppedCare.${key}`] || null;
  return {
    motivation: read('motivation'),
    contentType: read('profile.contents'),
    financialHealth: read('profile.financialHealth'),
    leisure: read('profile.leisure'),
    physicalHealth: read('profile.physicalHealth'),
    therapySupport: read('profile.therapy'),
    therapyExperience: read('profile.therapyExperience'),
  };
}
