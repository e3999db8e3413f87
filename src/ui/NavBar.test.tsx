import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appAnalytics } from '@/device/appAnalytics';
import { NavBar, splitTitle } from './NavBar';
import { UserThemeProvider } from './UserThemeProvider';

jest.mock('@/api/AccountProvider', () => ({ useAccountContext: () => ({}) }));

const Stack = createNativeStackNavigator();

test('reports a screen view at first and for each new title, under the last name of its navigator', () => {
  const report = jest.spyOn(appAnalytics, 'screen').mockResolvedValue(undefined as never);
  const draw = (title?: string) => (
    <UserThemeProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="first">{() => <NavBar title={title} />}</Stack.Screen>
          <Stack.Screen name="last">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </UserThemeProvider>
  );
  const { rerender } = render(draw());
  expect(report).not.toHaveBeenCalled();
  for (const title of ['A', 'A', 'B']) rerender(draw(title));
  expect(report.mock.calls).toEqual([
    [{ screen_class: 'last', screen_name: 'A' }],
    [{ screen_class: 'last', screen_name: 'B' }],
  ]);
});

test('the back button acts on every press', () => {
  const goBack = jest.fn();
  render(<NavBar title="A" onBackButtonPress={goBack} />, { wrapper: UserThemeProvider });
  for (let i = 0; i < 2; i++) act(() => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(goBack).toHaveBeenCalledTimes(2);
});

test('a title breaks after 28 characters, at its middle word', () => {
  render(<NavBar title="My personal color palette it" />, { wrapper: UserThemeProvider });
  screen.getByText('My personal color palette it');
  screen.rerender(<NavBar title="My personal color palette now" />);
  expect(screen.getByRole('heading').props.children).toBe('My personal color\npalette now');
  expect(splitTitle('Unteilbar')).toEqual(['Unteilbar', '']);
});
