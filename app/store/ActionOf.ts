/** Every action that a creator, or a (nested) table of creators, can build. */
export type ActionOf<Creators> = Creators extends (...args: never[]) => infer Action
  ? Action
  : { [Name in keyof Creators]: ActionOf<Creators[Name]> }[keyof Creators];
