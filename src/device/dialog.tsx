import { Alert } from 'react-native';

export type DialogButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

/** The phone's own question box. */
export const showDialog = (title: string, message?: string, buttons?: DialogButton[]) =>
  Alert.alert(title, message, buttons);

/** The browser has no such box and draws one here; phones need nothing. */
export const DialogHost = () => null;
