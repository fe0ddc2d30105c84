import { LoggerService } from 'app/config/logging/LoggerService';
import { Emitter } from 'app/utils/Emitter';
import { latestWins } from 'app/utils/latestWins';
import { ObjectUtils } from 'app/utils/ObjectUtils';
import type { FeatureFlagsConfig, FlagMap, WatchedStore } from './FeatureFlagsConfig';
import { processFlag } from './processFlag';
import { resolveDefinitions } from './resolveDefinitions';

/** Turns a flag configuration into one boolean for each flag. */
export class FeatureFlagsRulesProcessorService {
  store: WatchedStore | undefined;
  extraData: object | undefined;
  /** The preset results of the latest finished run. */
  processedRules: FlagMap = {};

  private config: FeatureFlagsConfig | undefined;
  private evaluated: { presets: FeatureFlagsConfig['presets']; results: Promise<FlagMap> } | undefined;
  private stopWatchingStore: (() => void) | undefined;
  private readonly runs = latestWins();
  private readonly events = new Emitter<{ change: FlagMap | undefined }>();

  setup(config: FeatureFlagsConfig | undefined, store?: WatchedStore, extraData?: object): this {
    if (store !== this.store) this.invalidateStore();
    this.config = config;
    this.store = store;
    this.extraData = extraData;
    this.setupStoreListener();
    return this;
  }

  /** Returns the function that removes the listener. */
  addEventListener(listener: (flags: FlagMap | undefined) => void): () => void {
    return this.events.on('change', listener);
  }

  /** Makes the next run evaluate the presets again. */
  invalidateStore(): void {
    this.evaluated = undefined;
  }

  /** When runs overlap, the listeners hear only of the newest. They hear nothing of a run that fails. */
  async process(): Promise<FlagMap> {
    const run = this.runs.next();
    const { config } = this;
    if (!config) {
      this.events.emit('change', undefined);
      return {};
    }
    const processedRules = await this.processSets(config.presets);
    const flags = await this.evaluate(config.flags, processedRules);
    if (!run.aborted) {
      this.processedRules = processedRules;
      this.events.emit('change', flags);
    }
    return flags;
  }

  /** Evaluates the flags in the background. A failure is only logged. */
  start(): void {
    this.process().catch((error) => LoggerService.error(error, { scope: 'FeatureFlagsRulesProcessor.process' }));
  }

  private processSets(presets: FeatureFlagsConfig['presets']): Promise<FlagMap> {
    if (!this.evaluated || ObjectUtils.deepDifferent(presets, this.evaluated.presets)) {
      this.evaluated = { presets, results: this.evaluate(presets, {}) };
      // A failure is not kept: it fails this run, and the next one evaluates the presets again.
      this.evaluated.results.catch(() => this.invalidateStore());
    }
    return this.evaluated.results;
  }

  private async evaluate(entries: object | undefined, processedRules: FlagMap): Promise<FlagMap> {
    const context = { processedRules, store: this.store, extraData: this.extraData };
    const results = resolveDefinitions(entries).map(async ([key, flag]) => [key, await processFlag(flag, context)]);
    return Object.fromEntries(await Promise.all(results));
  }

  private setupStoreListener(): void {
    this.stopWatchingStore?.();
    this.stopWatchingStore = undefined;
    const definitions = [...resolveDefinitions(this.config?.flags), ...resolveDefinitions(this.config?.presets)];
    if (!definitions.some(([, { rules }]) => rules?.some((rule) => rule?.type === 'store-data'))) return;
    this.stopWatchingStore = this.store?.subscribe(() => {
      this.invalidateStore();
      this.start();
    });
  }
}
