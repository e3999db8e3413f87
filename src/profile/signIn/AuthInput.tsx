import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { emailKeyboard } from '@/device/emailKeyboard';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Icon } from '@/ui/icons/Icon';
import { Input } from '@/ui/inputs/Input';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>;
  /** Shown above the field. */
  label?: string;
  /** The field is for a password: it is masked until the user presses the eye. */
  secured?: boolean;
  /** For forms that mask their passwords themselves: the field has no eye then. */
  isMasked?: boolean;
};

/** A field for an e-mail address or a password. */
export function AuthInput({ label, secured = false, isMasked: isMaskedByForm, ...field }: Props) {
  const [isMaskedByEye, setIsMasked] = useState(true);
  const isMasked = isMaskedByForm ?? isMaskedByEye;
  const hasEye = secured && isMaskedByForm === undefined;
  const styles = useStyles(inputStyles);
  const hints = secured ? passwordHints : emailHints;
  return (
    <Unrecorded style={styles.box}>
      {label && <Text style={styles.label}>{label}</Text>}
      <View>
        <Input
          aria-label={label ?? field.placeholder}
          placeholderTextColor={styles.placeholder.color}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          secureTextEntry={secured && isMasked}
          {...hints}
          {...field}
          style={[styles.field, hasEye && styles.withEye]}
        />
        {hasEye && (
          <Touchable
            aria-label={strings.showPassword}
            aria-checked={!isMasked}
            role="switch"
            onPress={() => setIsMasked(!isMasked)}
            style={styles.eye}
          >
            <Icon name={isMasked ? 'eyeShut' : 'eyeOpen'} size={20} />
          </Touchable>
        )}
      </View>
    </Unrecorded>
  );
}

/** With these the phone suggests the saved address and password. */
const emailHints = { ...emailKeyboard, autoComplete: 'username', textContentType: 'username' } as const;
const passwordHints = { autoComplete: 'current-password', textContentType: 'password' } as const;
/** For a new password: the phone suggests one, and none of the saved ones. */
export const newPasswordHints = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;

const inputStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    box: { alignSelf: 'stretch', gap: spacing.extraSmall },
    label: { ...text.paragraph1.bold },
    field: {
      ...text.header4.normal,
      fontWeight: '400',
      lineHeight: undefined,
      height: 56,
      borderWidth: 1,
      borderColor: colors.gray5,
      borderRadius: borderRadius.small,
      shadowOpacity: 0,
      elevation: 0,
    },
    withEye: { paddingRight: 56 },
    eye: { position: 'absolute', right: 0, width: 52, height: 56, alignItems: 'center', justifyContent: 'center' },
    placeholder: { color: colors.darkGray },
  });
