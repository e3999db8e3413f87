import { Component, type ErrorInfo, type ReactNode } from 'react';
import { crashReports } from '@/device/crashReports';

/** Around the whole app: reports what no page could be shown for. */
export class CrashWatch extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReports.exception(error, { info: componentStack });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
