import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation, StyleSheet, TextInput, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

export interface ChatInputProps {
  text: string;
  setText: (text: string) => void;
  onSend: () => void;
  sendButtonDisabled: boolean;
  /** How the text may continue. It is shown behind the text. */
  suggestion?: string;
  inputRef: RefObject<TextInput | null>;
  onPhotoPress?: () => void;
  onPressIn: () => void;
  onFocus: () => void;
  onBlur: () => void;
}

/** The chat's text field. While it has the focus, the button beside it sends; otherwise there is a camera button. */
export function ChatInputV2({ text, setText, suggestion, inputRef, ...props }: ChatInputProps) {
  const styles = useStyles(inputStyles);
  const [isFocused, setFocused] = useState(false);
  function change(focused: boolean) {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'linear', 'opacity'));
    setFocused(focused);
    if (focused) props.onFocus();
    else props.onBlur();
  }
  // buttons can replace the field while the user is typing, and it reports no blur then
  const leave = useEffectEvent(() => {
    if (isFocused) props.onBlur();
  });
  useEffect(() => () => leave(), []);
  return (
    <View style={styles.row}>
      {!isFocused && props.onPhotoPress && (
        <Touchable aria-label={strings.cameraTooltip_title} onPress={props.onPhotoPress} style={styles.camera}>
          <Icon name="camera" size={24} color="white" />
        </Touchable>
      )}
      <View style={styles.box}>
        <View style={styles.line}>
          {suggestion ? <Text style={[styles.text, styles.measure]}>{text}</Text> : null}
          <TextInput
            ref={inputRef}
            allowFontScaling={false}
            aria-label={strings.bottomControls_inputPlaceholder}
            placeholder={strings.bottomControls_inputPlaceholder}
            value={text}
            onChangeText={setText}
            onPressIn={props.onPressIn}
            onFocus={() => change(true)}
            onBlur={() => change(false)}
            style={[styles.text, styles.field, suggestion ? styles.measured : null]}
          />
          {suggestion ? (
            <Text numberOfLines={1} onPress={() => inputRef.current?.focus()} style={[styles.text, styles.suggestion]}>
              {suggestion}
            </Text>
          ) : null}
        </View>
        {isFocused && (
          <Touchable
            aria-label={strings.send}
            disabled={props.sendButtonDisabled}
            onPress={props.onSend}
            hitSlop={10}
            style={[styles.send, props.sendButtonDisabled && styles.disabled]}
          >
            <Icon name="send" size={16} color="white" />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const inputStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: { height: 70, flexDirection: 'row', alignItems: 'center', columnGap: 8, paddingHorizontal: spacing.medium },
    camera: {
      width: 50,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 25,
      backgroundColor: colors.carnation,
    },
    box: {
      flex: 1,
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      paddingRight: 10,
      borderWidth: 1,
      borderColor: colors.gray21,
      borderRadius: 20,
    },
    line: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.medium, overflow: 'hidden' },
    text: { ...text.paragraph1.normal, color: colors.black },
    field: { flex: 1, height: 48, outlineStyle: 'solid', outlineColor: 'transparent' },
    // the field lies over an invisible copy of its text, so that it is only as wide as the text
    measure: { marginRight: 4, color: 'transparent' },
    measured: { position: 'absolute', left: spacing.medium, right: 0 },
    suggestion: { flex: 1, fontWeight: '500', opacity: 0.3 },
    send: {
      width: 30,
      height: 30,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 15,
      backgroundColor: colors.carnation,
    },
    disabled: { opacity: 0.4 },
  });
