import { SystemAlertHost } from 'app/components/alerts/SystemAlertHost';
import { LoggerService } from 'app/config/logging/LoggerService';
import { PerformanceMeasureSession } from 'app/config/performance/PerformanceMeasureSession';
import { type IPerformanceMeasureProps, withPerformanceMeasure } from 'app/config/performance/withPerformanceMeasure';
import { SSLPinningFactory } from 'app/config/pinning/SSLPinningFactory';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { AppVersionRequirementState } from 'app/config/version/AppVersionRequirementState';
import type { VersionRequirementResult } from 'app/config/version/VersionRequirementResult';
import { GestureRoot } from 'app/platform/GestureRoot';
import { performanceMonitor } from 'app/platform/performanceMonitor';
import { splash } from 'app/platform/splash';
import { loadFonts } from 'mobile-ui/typography/loadFonts';
import { useEffect, useState } from 'react';
import { App } from './App';
import { IsStartLate, StartSpinner } from './StartSpinner';
import { DiscontinuedVersionMessage } from './version/DiscontinuedVersionMessage';

/** A start that takes longer than this shows the help numbers beside its spinner. */
const PATIENCE_MS = 4000;

// The run's only pinning service, which `prepare` has already switched on.
const sslPinning = SSLPinningFactory.create();

function Root({ profileTracerReady }: IPerformanceMeasureProps) {
  useState(switchPerformanceTracing);
  const [versionRequirement, setVersionRequirement] = useState<VersionRequirementResult>();
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    profileTracerReady();
    checkVersion().then(setVersionRequirement);
    return sslPinning.errorListener();
  }, [profileTracerReady]);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  const Content = versionRequirement?.state === 'discontinued' ? DiscontinuedVersionMessage : App;
  return (
    <GestureRoot>
      <IsStartLate value={isLate}>
        {versionRequirement ? <Content versionRequirement={versionRequirement} /> : <StartSpinner />}
      </IsStartLate>
      <SystemAlertHost />
    </GestureRoot>
  );
}

export const RootComponent = withPerformanceMeasure(Root, 'RootComponent');

function switchPerformanceTracing(): void {
  if (getRemoteConfigValue(RemoteConfigKeys.TracePerformance)) {
    performanceMonitor.setCollection(true);
    PerformanceMeasureSession.setGlobalEnabled();
  } else {
    PerformanceMeasureSession.setGlobalDisabled();
  }
}

async function checkVersion(): Promise<VersionRequirementResult> {
  loadFonts().catch((error) => LoggerService.error(error, { scope: 'loadFonts' }));
  const result = await AppVersionRequirementState.check();
  sslPinning.checkPinningRules();
  if (result.state === 'discontinued') splash.hide();
  return result;
}
