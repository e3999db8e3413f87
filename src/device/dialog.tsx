import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { whenUserChanges } from '@/state/sharedState';

export type DialogButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

/** The phone's own question box. It stays when the user changes, but what was asked of the one before has no effect then. */
export function showDialog(title: string, message?: string, buttons?: DialogButton[]) {
  let isSameUser = true;
  const stop = whenUserChanges(() => {
    isSameUser = false;
  });
  const answer = (button: DialogButton) => () => {
    stop();
    if (isSameUser) button.onPress?.();
  };
  const canBeLeft = !buttons || buttons.some(({ style, onPress }) => style === 'cancel' && !onPress);
  Alert.alert(
    title,
    message,
    buttons?.map((button) => ({ ...button, onPress: answer(button) })),
    { cancelable: canBeLeft, onDismiss: stop }, // by Android's back button, or by a tap beside the box
  );
}

/** The browser has no such box and draws one here; phones need nothing. */
export const DialogHost = (): ReactNode => null;
