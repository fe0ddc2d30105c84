import { LoggerService } from 'app/config/logging/LoggerService';
import { Component, type ReactNode } from 'react';

interface IWidgetErrorBoundaryProps {
  /** The kind of widget, for the log. */
  kind?: string;
  /** What the widget is drawn from. When another record arrives, a widget that has failed is tried again. */
  record: unknown;
  children: ReactNode;
}

/** A widget that cannot be drawn from its record is logged and left out; those around it stay. */
export class WidgetErrorBoundary extends Component<IWidgetErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    LoggerService.error(error, { scope: 'WidgetErrorBoundary', kind: this.props.kind });
  }

  override componentDidUpdate(former: IWidgetErrorBoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && former.record !== this.props.record) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
