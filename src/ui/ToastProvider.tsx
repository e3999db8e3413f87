import type { ReactNode } from 'react';
import { useIsUncovered } from './inFront';
import { ToastStack } from './toasts/ToastStack';
import { closeToasts, showToastWithComponent, showToastWithText } from './toasts/toasts';

export type { ToastRequest } from './toasts/toasts';

const operations = { showToastWithComponent, showToastWithText, handleToastCloseButtonPress: closeToasts };

/** Short notices over the whole app, which outlive the screen that asked for them. */
export const useToastContext = () => operations;

/** Shows the toasts over its children. While a sheet is open, the sheet shows them instead. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const isUncovered = useIsUncovered();
  return (
    <>
      {children}
      {isUncovered && <ToastStack />}
    </>
  );
}
