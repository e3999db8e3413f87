import { useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { fixedTextSize } from '@/ui/typography';
import { onBack } from './back';
import type { Dialog, DialogButton } from './dialog.web';

interface Props {
  dialog: Dialog;
  answer: (button?: DialogButton) => void;
}

/** A question that looks like the phone's own question box. */
export function DialogBox({ dialog, answer }: Props) {
  const { buttons } = dialog;
  const beside = buttons.length === 2;
  /**
   * What the back button chooses if no button has the style "cancel": the first of one or two buttons, which changes
   * nothing. A longer list just closes.
   */
  const usual = buttons.length < 3 ? buttons[0] : undefined;
  const cancel = () => answer(buttons.find(({ style }) => style === 'cancel') ?? usual);
  const cancelByBack = useEffectEvent(() => {
    cancel();
    return true;
  });
  useEffect(() => onBack(() => cancelByBack()), []);
  return (
    <Modal transparent visible animationType="fade" onRequestClose={cancel}>
      <View style={styles.veil}>
        <View role="alertdialog" aria-modal aria-label={dialog.title} style={styles.box}>
          <View style={styles.texts}>
            <Text role="heading" style={styles.title}>
              {dialog.title}
            </Text>
            {dialog.message ? <Text style={styles.message}>{dialog.message}</Text> : null}
          </View>
          <View style={beside && styles.row}>
            {buttons.map((button, place) => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => answer(button)}
                style={[styles.button, beside && styles.half, beside && place === 1 && styles.second]}
              >
                <Text
                  style={[
                    styles.label,
                    button.style === 'cancel' && styles.cancel,
                    button.style === 'destructive' && styles.destructive,
                  ]}
                >
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const line = { borderColor: '#3C3C4349', borderStyle: 'solid' } as const;
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0006' },
  box: { width: 270, borderRadius: 14, backgroundColor: '#F8F8F8', overflow: 'hidden' },
  texts: { paddingHorizontal: 16, paddingVertical: 20, gap: 4 },
  title: { ...fixedTextSize(17), fontWeight: '600', textAlign: 'center' },
  message: { ...fixedTextSize(13, 18), textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: { ...line, borderTopWidth: 0.5, minHeight: 44, padding: 11, alignItems: 'center', justifyContent: 'center' },
  half: { flex: 1 },
  second: { borderLeftWidth: 0.5 },
  label: { ...fixedTextSize(17), color: '#0064D2', textAlign: 'center' },
  cancel: { fontWeight: '600' },
  destructive: { color: '#D70015' },
});
