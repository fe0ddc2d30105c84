import { LoggerService } from 'app/config/logging/LoggerService';
import { device } from 'app/platform/device';
import { storage } from 'app/platform/storage';
import { delay } from 'app/utils/delay';
import { legacy_createStore } from 'redux';
import type { FeatureFlagDefinition, FeatureFlagsConfig } from './FeatureFlagsConfig';
import { FeatureFlagsRulesProcessorService } from './FeatureFlagsRulesProcessorService';

const yes = { type: 'platform', platforms: ['android'] };
const no = { type: 'platform', platforms: ['ios'] };
const ABTest = { identifier: 'x', baseline: 30, alternative: 70 };
const presets = { on: { defaultValue: true }, onInProduction: { production: { defaultValue: true } } };

function engineWith(config: FeatureFlagsConfig) {
  const store = legacy_createStore((_state, { type }) => ({ plan: { kind: type === 'JOIN' ? 'company' : 'own' } }));
  const engine = new FeatureFlagsRulesProcessorService().setup(config, store);
  const listener = jest.fn();
  engine.addEventListener(listener);
  return { engine, store, listener };
}

const evaluate = async (flag: FeatureFlagDefinition) =>
  (await engineWith({ presets, flags: { flag } }).engine.process()).flag;

afterEach(() => jest.restoreAllMocks());

test.each<[string, FeatureFlagDefinition, boolean]>([
  ['no rules', { defaultValue: true }, true],
  ['an empty list of rules', { defaultValue: true, rules: [] }, false],
  ['no or yes', { rules: [{ ...no, combiner: 'OR' }, yes] }, true],
  ['yes or no, and no', { rules: [{ ...yes, combiner: 'OR' }, no, no] }, false],
  ['not yes', { rules: [{ ...yes, negate: true }] }, false],
  ['a version at both limits', { rules: [{ type: 'version', min: '4.12', max: '4.12.0' }] }, true],
  ['a version above the limit', { rules: [{ type: 'version', max: '4.9' }] }, false],
  ['a listed version', { rules: [{ type: 'version', versions: ['4.1', '4.12'] }] }, true],
  ['a preset', { rules: [{ type: 'presets', presets: ['on'] }] }, true],
  ["another environment's preset", { rules: [{ type: 'presets', presets: ['on', 'onInProduction'] }] }, false],
  ['a value in the store', { rules: [{ type: 'store-data', path: 'plan.kind', value: 'own' }] }, true],
  ['a path that the store lacks', { rules: [{ type: 'store-data', path: 'none.kind' }] }, false],
  ['a canary, when already on', { rules: [yes], canary: { identifier: 'x', cut: 0 } }, true],
  ['a canary that hits', { canary: { identifier: 'x', cut: 30 } }, true],
  ['a canary that misses', { canary: { identifier: 'x', cut: 20 } }, false],
  ['the baseline of an A/B test', { rules: [yes], ABTest }, false],
  ['the alternative of an A/B test', { ABTest: { ...ABTest, baseline: 2, alternative: 8 } }, true],
  ['a malformed definition', JSON.parse('{"defaultValue":true,"rules":7}'), false],
])('a flag with %s', async (_case, flag, isOn) => {
  jest.replaceProperty(device, 'packageVersion', '4.12.0');
  jest.spyOn(Math, 'random').mockReturnValue(0.25);
  expect(await evaluate(flag)).toBe(isOn);
});

test('flags of one raffle share one draw, and the device keeps it', async () => {
  jest.spyOn(Math, 'random').mockReturnValueOnce(0.9).mockReturnValue(0.1);
  const { engine } = engineWith({ flags: { a: { ABTest }, b: { ABTest } } });

  expect(await engine.process()).toEqual({ a: true, b: true });
  expect(await storage.get('feat_flag::ab_test::x')).toBe('alternative');
  expect(await engine.process()).toEqual({ a: true, b: true });
});

test('a full storage takes no flag away', async () => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  jest.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  const flags = { plain: { defaultValue: true }, raffled: { ABTest: { ...ABTest, identifier: 'full', baseline: 0 } } };
  expect(await engineWith({ flags }).engine.process()).toEqual({ plain: true, raffled: true });
});

test("the store is watched only while a rule reads it, also one inside this environment's preset", async () => {
  const { engine, store, listener } = engineWith({
    presets: { company: { development: { rules: [{ type: 'store-data', path: 'plan.kind', value: 'company' }] } } },
    flags: { flag: { rules: [{ type: 'presets', presets: ['company'] }] } },
  });
  await engine.process();
  store.dispatch({ type: 'JOIN' });
  await delay(0);
  engine.setup({ flags: {} }, store);
  store.dispatch({ type: 'LEAVE' });
  await delay(0);

  expect(listener.mock.calls).toEqual([[{ flag: false }], [{ flag: true }]]);
});

test('a slow run does not replace a newer one', async () => {
  jest.spyOn(storage, 'get').mockImplementation(() => delay(5).then(() => 'baseline'));
  const { engine, listener } = engineWith({ flags: { flag: { ABTest } } });
  const slowRun = engine.process();
  await engine.setup({ flags: { flag: { defaultValue: true } } }).process();
  await slowRun;

  expect(listener.mock.calls).toEqual([[{ flag: true }]]);
});

test('a rule of an unknown type fails the run, and no listener hears of it', async () => {
  const { engine, listener } = engineWith({ flags: { flag: { rules: [{ type: 'moon' }] } } });
  await expect(engine.process()).rejects.toThrow('moon');
  expect(listener).not.toHaveBeenCalled();
});
