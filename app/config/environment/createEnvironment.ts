import { isRecord } from 'app/utils/isRecord';
import { EnvironmentsNames } from './EnvironmentsNames';
import type { BuildEntries } from './localEnvironment';
import { parseReleaseNotes } from './parseReleaseNotes';
import type { ComputedEntries, VelmoriConfig } from './VelmoriConfig';

export interface EnvironmentSources {
  build: Partial<BuildEntries>;
  bridge: Record<string, string>;
  isIos: boolean;
  appVersion: string;
  deploymentKey?: string;
}

export function createEnvironment(sources: EnvironmentSources): VelmoriConfig {
  const entries: Record<string, unknown> = { ...sources.build, ...sources.bridge, ...computeEntries(sources) };

  function get(key: string, subKey?: string): unknown {
    const entry = entries[key];
    if (!subKey) return entry;
    return isRecord(entry) ? entry[subKey] : undefined;
  }

  // The type is that of a complete build; `resolveBuildEntries` has reported whatever this one lacks.
  return { ...entries, get } as VelmoriConfig;
}

function computeEntries({ build, bridge, isIos, appVersion, deploymentKey }: EnvironmentSources): ComputedEntries {
  const isProduction = build.ENV === EnvironmentsNames.Production;
  const codePushKey = isIos ? build.CODE_PUSH_IOS_KEY : build.CODE_PUSH_ANDROID_KEY;
  return {
    GTM_CONTAINER_ID: isIos ? build.GTM_CONTAINER_ID_IOS : build.GTM_CONTAINER_ID_ANDROID,
    CURRENCIES: { BRL: build.CURRENCY_BRL, EUR: build.CURRENCY_EUR },
    STRIPE_KEYS: { BR: bridge.STRIPE_KEY_BR, PT: bridge.STRIPE_KEY_EUR },
    CODE_PUSH_KEY: !isProduction && deploymentKey ? deploymentKey : codePushKey,
    CODE_PUSH_SHOW_MODAL: build.CODE_PUSH_SHOW_MODAL === 'true',
    SENTRY_DSN: build.SENTRY_DSN ?? '',
    SENTRY_TRACES_SAMPLE_RATE: Number.parseFloat(build.SENTRY_TRACES_SAMPLE_RATE || '0'),
    CONTEXT_FLOW_VERSION: Number.parseFloat(build.CONTEXT_FLOW_VERSION ?? '0'),
    CLIENT_NAME: build.CLIENT_NAME || 'velmori-app',
    MarginBeforeAppointmentStart: 90,
    MarginAfterAppointmentStart: 100,
    MarginClientRescheduleBeforeStart: 240,
    VERSION: appVersion,
    ...(isProduction ? undefined : parseReleaseNotes(build.INTERNAL_RELEASE_NOTES)),
    isDev: () => build.ENV === EnvironmentsNames.Development,
    isStaging: () => build.ENV === EnvironmentsNames.Staging,
    isProduction: () => isProduction,
  };
}
