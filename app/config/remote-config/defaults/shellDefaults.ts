import { Environment } from 'app/config/environment/Environment';
import { DefaultSSLPinningDisableRules } from 'app/config/tables/DefaultSSLPinningDisableRules';
import { defaultPinningOptions } from 'app/config/tables/defaultPinningOptions';
import { FeatureFlagsDefault } from 'app/config/tables/FeatureFlagsDefault';
import { minimalVersionRequirementDefaultConfig } from 'app/config/tables/minimalVersionRequirementDefaultConfig';

export const shellDefaults = {
  TRACE_PERFORMANCE: false,
  /** Milliseconds. */
  FEEDBACK_TIMEOUT: 5000,
  ERROR_REPORT_FILTER_SHOULD_LOG_STATUS_4XX: true,
  ERROR_REPORT_FILTER_SHOULD_LOG_STATUS_5XX: false,
  /** One of `AdapterNames` with a set of `LogLevels`. */
  CONFIG_LOG_LEVELS_LOGGER_ADAPTER: [] as { adapter: string; level: number }[],
  MINIMAL_VERSION_REQUIREMENT: minimalVersionRequirementDefaultConfig,
  GOOGLE_PLAY_STORE_URL: Environment.GOOGLE_PLAY_STORE_URL,
  APPLE_APP_STORE_URL: Environment.APPLE_APP_STORE_URL,
  PINNING_OPTIONS: defaultPinningOptions,
  DISABLE_PINNING_RULES: DefaultSSLPinningDisableRules,
  FEATURE_FLAGS: FeatureFlagsDefault,
  ABTEST_ID: '',
  SEARCH_PROFESSIONAL_CARD_TEST_AB: 'current',
};
