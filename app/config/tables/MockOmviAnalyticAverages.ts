/** The average score of all users, by facet. No mock, but the built-in default. */
export const MockOmviAnalyticAverages: Record<string, number> = {
  general: 49.25,
  burnout: 56.99,
  additionToWork: 45.86,
  volumeDemandControl: 68.54,
  relationshipColleaguesChief: 77.56,
  workEnvironment: 42.14,
};
