import { withLogger } from 'app/config/logging/lateLogger';
import { configBridge } from 'app/platform/configBridge';
import { os } from 'app/platform/os';
import { isRecord } from 'app/utils/isRecord';

/** The entries that come from the phone's native code instead of the environment file; none after a failure. */
export function getConfig(): Record<string, string> {
  try {
    const json = os.name === 'android' ? configBridge.getConfig?.() : configBridge.getConstants?.();
    const entries: unknown = json && JSON.parse(json);
    if (!isRecord(entries)) throw new Error('Failed get config bridge');
    return entries as Record<string, string>;
  } catch (error) {
    withLogger((logger) => logger.error(error));
    return {};
  }
}
