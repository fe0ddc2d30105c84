import { FeatureFlagsRulesProcessorService } from './FeatureFlagsRulesProcessorService';

export const FeatureFlagsRulesProcessor = new FeatureFlagsRulesProcessorService();
