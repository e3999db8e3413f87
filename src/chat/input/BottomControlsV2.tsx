import { StyleSheet, View } from 'react-native';
import { KeepFocus } from '@/ui/KeepFocus';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { ExampleQuery } from '../engine/chatAPI';
import type { Conversation } from '../engine/conversation';
import { blocksInput, type ChatMessage } from '../messages';
import { ChatInputV2 } from './ChatInputV2';
import { InputButtons } from './InputButtons';
import { SuggestionBlock } from './SuggestionBlock';
import type { useMessageField } from './useMessageField';

interface Props {
  chat: Conversation;
  newest?: ChatMessage;
  /** An answer is expected. */
  loading: boolean;
  field: ReturnType<typeof useMessageField>;
  onSend: () => void;
  /** Without it there is no camera button. */
  onPhotoSelect?: () => void;
  /** Whether suggested questions show above the input. */
  expanded?: boolean;
  setExpanded?: (isExpanded: boolean) => void;
  exampleQueries?: readonly ExampleQuery[];
  onSuggestedMessageSelect?: (query: ExampleQuery) => void;
  onFocusInput?: () => void;
  onBlurInput?: () => void;
}

/** The chat's bottom area: a text field, or the buttons for the answers that the stylist expects. */
export function BottomControlsV2({ chat, newest, loading, expanded = false, setExpanded, ...props }: Props) {
  const styles = useStyles(panelStyles);
  if (blocksInput(newest, loading)) {
    const options = newest?.context?.dialogue_options ?? [];
    return <InputButtons {...{ chat, options }} disabled={loading} />;
  }
  const { text, suggestion, setText, inputRef } = props.field;
  return (
    <KeepFocus style={[styles.panel, expanded && styles.expanded]}>
      <View style={styles.handleStrip}>
        <View style={styles.handle} />
      </View>
      {expanded && (
        <SuggestionBlock exampleQueries={props.exampleQueries ?? []} onSelect={props.onSuggestedMessageSelect} />
      )}
      <ChatInputV2
        {...{ text, setText, suggestion, inputRef }}
        sendButtonDisabled={!text.trim() || loading}
        onPhotoPress={props.onPhotoSelect}
        onSend={() => {
          setExpanded?.(false);
          props.onSend();
        }}
        onPressIn={() => setExpanded?.(true)}
        onFocus={() => {
          setExpanded?.(true);
          props.onFocusInput?.();
        }}
        onBlur={() => {
          props.field.onBlur();
          setExpanded?.(false);
          props.onBlurInput?.();
        }}
      />
    </KeepFocus>
  );
}

const panelStyles = ({ colors, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    panel: {
      height: 90,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: colors.white,
      ...elevation[3],
      shadowOffset: { width: 0, height: -2 },
    },
    expanded: { height: 280, flexShrink: 1 },
    handleStrip: { height: 20, alignItems: 'center', justifyContent: 'center' },
    handle: { width: 34, height: 4, borderRadius: 2, backgroundColor: colors.gray21 },
  });
