/** The finest parts of the well-being index. Each dimension of a journey works on one. */
export const MicroFacetIDs = {
  Burnout: 'burnout',
  AdditionToWork: 'additionToWork',
  Demand: 'demand',
  Control: 'control',
  Role: 'role',
  Chief: 'chief',
  Colleagues: 'colleagues',
  Abuse: 'abuse',
  WorkEnvironment: 'workEnvironment',
} as const;
