import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { isIOS } from '@/device/platform';
import { FailedList } from './list/states';
import { UserThemeProvider } from './UserThemeProvider';

jest.mock('@/api/AccountProvider', () => ({ useAccountContext: () => ({}) }));

test('a screen reader says that a list failed', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<FailedList onRetry={() => {}} />, { wrapper: UserThemeProvider });
  const alert = screen.getByRole('alert');
  if (isIOS) expect(say).toHaveBeenCalledWith(alert.children.join(''));
  else expect(alert.props.accessibilityLiveRegion).toBe('assertive');
});
