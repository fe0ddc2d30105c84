interface Bounds {
  minValue?: number;
  maxValue?: number;
}

export type StoryControl = { title: string } & (
  | { type: 'boolean'; initialValue: boolean }
  | { type: 'string'; initialValue: string }
  | ({ type: 'number'; initialValue: number } & Bounds)
  | ({ type: 'range'; initialValue: number; steps?: number } & Required<Bounds>)
);

type ValueOf<Type> = Type extends 'boolean' ? boolean : Type extends 'string' ? string : number;

/** The controls' values, by the name of the prop that each control sets. */
export type ControlValues<Controls extends Record<string, StoryControl>> = {
  [Key in keyof Controls]: ValueOf<Controls[Key]['type']>;
};
