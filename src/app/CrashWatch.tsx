import { Component, type ErrorInfo, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { crashReports } from '@/device/crashReports';
import { womenLightTheme } from '@/ui/theme';
import { ThemeContext } from '@/ui/UserThemeProvider';
import { ErrorPage } from './ErrorPage';

/**
 * Surrounds the whole app. Reports failures outside of the screens, for example in a sheet, and then shows the error
 * page, too.
 */
export class CrashWatch extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReports.exception(error, { info: componentStack });
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <ThemeContext value={womenLightTheme}>
          <ErrorPage />
        </ThemeContext>
      </SafeAreaProvider>
    );
  }
}
