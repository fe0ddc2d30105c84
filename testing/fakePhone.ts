import type { Activity, AppActivity } from 'app/platform/appActivity';
import type { Clipboard } from 'app/platform/clipboard';
import type { SystemLinks } from 'app/platform/links/systemLinks';
import type { DeviceLocale } from 'app/platform/locale';
import type { NetReport, NetworkState } from 'app/platform/network';
import { record } from 'app/platform/recorder';
import type { ReducedMotion } from 'app/platform/reducedMotion';
import type { SecretStorage } from 'app/platform/secretStorage';
import { Emitter } from 'app/utils/Emitter';
import { DeviceEventEmitter } from 'react-native';

interface PhoneState {
  network: NetReport;
  activity: Activity;
  reducedMotion: boolean;
}

const AT_FIRST: PhoneState = {
  network: { reachable: true, type: 'wifi' },
  activity: 'foreground',
  reducedMotion: false,
};

const events = new Emitter<PhoneState>();
const secrets = new Map<string, string>();
let state = AT_FIRST;

function change<Name extends keyof PhoneState>(name: Name, value: PhoneState[Name]) {
  state = { ...state, [name]: value };
  events.emit<keyof PhoneState>(name, value);
}

const network: NetworkState = {
  fetch: async () => state.network,
  subscribe(listener) {
    listener(state.network);
    return events.on('network', listener);
  },
};

const appActivity: AppActivity = {
  current: () => state.activity,
  subscribe: (listener) => events.on('activity', listener),
};

const reducedMotion: ReducedMotion = {
  isOn: () => state.reducedMotion,
  subscribe: (onChange) => events.on('reducedMotion', onChange),
};

const secretStorage: SecretStorage = {
  get: async (key) => secrets.get(key) ?? null,
  set: async (key, value) => void secrets.set(key, value),
  remove: async (key) => void secrets.delete(key),
};

const clipboard: Clipboard = {
  async copy(text) {
    record('clipboard', 'copy', text);
    return true;
  },
};

const locale: DeviceLocale = { timeZone: () => 'America/Sao_Paulo', country: () => 'BR' };

const systemLinks: SystemLinks = {
  canOpen: async (url) => /^(https?|mailto|tel|sms):/.test(url),
  async open(url) {
    if (!(await systemLinks.canOpen(url))) throw new Error('No app can open this address');
  },
  watch() {},
};

/** The phone that tests run on: in São Paulo, online and in the foreground at first. Wrap changes in `act`. */
export const fakePhone = {
  doors: { network, appActivity, reducedMotion, secretStorage, clipboard, locale, systemLinks },

  setNetwork: (report: Partial<NetReport>) => change('network', { ...AT_FIRST.network, ...report }),
  setActivity: (activity: Activity) => change('activity', activity),
  setReducedMotion: (isOn: boolean) => change('reducedMotion', isOn),
  pressBackKey: () => DeviceEventEmitter.emit('hardwareBackPress'),

  reset(): void {
    state = AT_FIRST;
    secrets.clear();
  },
};
