import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LargeButton } from './KeyboardLargeButton';
import { womenLightTheme } from './theme';
import { ThemeContext } from './UserThemeProvider';

test("the button on the window's lower edge stays above the phone's own buttons", () => {
  const systemButtons = 48;
  const metrics = {
    frame: { x: 0, y: 0, width: 375, height: 812 },
    insets: { top: 24, right: 0, bottom: systemButtons, left: 0 },
  };
  const app = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeContext value={womenLightTheme}>
        <LargeButton text="Save" bottomBar onPress={() => {}} />
      </ThemeContext>
    </SafeAreaProvider>,
  );
  const { paddingBottom = 0, marginBottom = 0 } = StyleSheet.flatten(app.getByRole('button').props.style);
  expect(paddingBottom + marginBottom).toBeGreaterThanOrEqual(systemButtons);
});
