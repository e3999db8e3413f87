import { Component, type ErrorInfo, type ReactNode } from 'react';
import { crashReports } from '@/device/crashReports';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ErrorPage } from './ErrorPage';

/** Shows the error page when a screen fails while it renders. */
export class ErrorBoundary extends Component<{ children: ReactNode }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    KivAnalytics.errorBoundaryCatchedError(error, componentStack ?? '');
    crashReports.message('Error boundary', { error: String(error), info: componentStack });
  }

  render() {
    return this.state.hasError ? <ErrorPage /> : this.props.children;
  }
}
