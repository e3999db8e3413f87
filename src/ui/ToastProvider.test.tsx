import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { loadLateParts } from './latePart';
import { ToastProvider, useToastContext } from './ToastProvider';
import { UserThemeProvider } from './UserThemeProvider';

beforeAll(loadLateParts);

const Providers = ({ children }: { children: ReactNode }) => (
  <UserThemeProvider>
    <ToastProvider>{children}</ToastProvider>
  </UserThemeProvider>
);

let toasts: ReturnType<typeof useToastContext>;
beforeEach(() => {
  jest.useFakeTimers();
  toasts = renderHook(useToastContext, { wrapper: Providers }).result.current;
});

const add = (text: string, toastKey: string, time?: number) =>
  act(() => toasts.showToastWithText({ toastKey, text, textColor: 'white', time }));
const wait = (ms: number) => {
  act(() => jest.advanceTimersByTime(ms));
  act(() => jest.advanceTimersByTime(200)); // fades out
};
const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);

test('each toast leaves in its own time, all of one key together', () => {
  add('Copied', 'copy-1', 1000);
  add('Saved', 'save-1');
  add('Saved again', 'save-1', 0);
  wait(1000);
  expect(shown()).toEqual(['Saved', 'Saved again']);
  wait(3600);
  expect(shown()).toEqual(['Saved', 'Saved again']);
  wait(200);
  expect(shown()).toEqual([]);
});
