import { LoggerService } from 'app/config/logging/LoggerService';
import { splash } from 'app/platform/splash';
import { Component, type ReactNode } from 'react';
import { type Crash, CrashScreen } from './CrashScreen';

/** Replaces the whole app, for the rest of the run, when any part of it fails to draw. */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { crash?: Crash }> {
  override state: { crash?: Crash } = {};

  static getDerivedStateFromError(thrown: unknown) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown));
    return { crash: { error, errorId: String(Date.now()) } };
  }

  override componentDidCatch(error: unknown) {
    LoggerService.setTags({ userErrorId: this.state.crash?.errorId ?? '' }).error(error);
    // A crash during start-up would otherwise stay hidden behind it.
    splash.hide();
  }

  override render() {
    const { crash } = this.state;
    return crash ? <CrashScreen {...crash} /> : this.props.children;
  }
}
