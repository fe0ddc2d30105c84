export interface PinningDisableRule {
  disabled: boolean;
  /** "brute": every version; "below": up to `affected.version`; "explicit": those of `affected.versions`. */
  mode: string;
  affected?: {
    /** Absent or empty means every platform. */
    platforms?: string[];
    version?: string;
    versions?: string[];
  };
}

export interface PinningDisableRules {
  global?: { disabled?: boolean };
  rules?: PinningDisableRule[];
}
