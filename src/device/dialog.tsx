import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { whenUserChanges } from '@/state/sharedState';

export type DialogButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

/** Shows the phone's own question box. The box stays open when the user changes, but its buttons then do nothing. */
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
    { cancelable: canBeLeft, onDismiss: stop }, // closed by Android's back button, or by a tap beside the box
  );
}

/** Needed in browsers only: they have no question box, and draw one here. */
export const DialogHost = (): ReactNode => null;
