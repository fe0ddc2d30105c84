export interface SpeedRateOption {
  value: number;
  /** The text in the speed picker. */
  picker: string;
  /** The text on the player's control. */
  label: string;
  default: boolean;
}

export const DefaultSpeedRateOptions: SpeedRateOption[] = [0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((value) => ({
  value,
  picker: value === 1 ? 'Normal' : `${value}x`,
  label: `${value}x`,
  default: value === 1,
}));
