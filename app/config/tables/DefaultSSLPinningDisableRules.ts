import type { PinningDisableRules } from 'app/config/pinning/PinningDisableRules';

export const DefaultSSLPinningDisableRules: PinningDisableRules = { global: { disabled: false }, rules: [] };
