/** Bit flags: `LogLevels.Error | LogLevels.Warning` accepts both kinds. */
export const LogLevels = {
  None: 0,
  Error: 1,
  Warning: 2,
  Info: 4,
  All: 7,
} as const;
