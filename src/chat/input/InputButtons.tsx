import { StyleSheet, View } from 'react-native';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { type Conversation, isAnswering } from '../engine/conversation';
import { sendMessage } from '../engine/sendMessage';
import { parseChatMessage } from '../message/parseChatMessage';
import { type DialogueOption, MessageType } from '../messages';
import { useAppActions } from '../parts/useAppActions';

interface Props {
  chat: Conversation;
  options: readonly DialogueOption[];
  disabled: boolean;
}

/** Replaces the text field while the stylist expects one of these answers. */
export function InputButtons({ chat, options, disabled }: Props) {
  const styles = useStyles(buttonStyles);
  const getAppActionHandlers = useAppActions(chat);

  function answer(option: DialogueOption) {
    const { app_action, option_code, dialogue_sequence, display_text, dialogue_end } = option;
    if (app_action) return getAppActionHandlers(option)();
    if (isAnswering(chat)) return;
    void sendMessage(
      chat,
      {
        message_type: MessageType.dialogue,
        dialogue_selected_option: option_code,
        dialogue_sequence,
        text: display_text,
      },
      { fakeResponseDelay: 1000, blockUserInput: !dialogue_end },
    );
  }

  return (
    <View style={styles.column}>
      {options.map((option) => (
        <LargeButton
          key={option.display_text}
          disabled={disabled}
          disabledButtonColor="white"
          activeButtonColor="white"
          uppercase={false}
          onPress={() => answer(option)}
          style={styles.button}
        >
          {parseChatMessage(option.display_text, { style: styles.label })}
        </LargeButton>
      ))}
    </View>
  );
}

const buttonStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'flex-end', rowGap: 8, paddingHorizontal: spacing.medium, paddingBottom: 16 },
    button: {
      maxWidth: '100%',
      minHeight: 50,
      paddingHorizontal: spacing.small,
      borderWidth: 1,
      borderColor: colors.Red,
      borderRadius: moderateScale(20),
    },
    label: {
      ...textSize(16, 20),
      color: colors.black,
    },
  });
