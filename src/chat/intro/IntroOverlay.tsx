import { Animated, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { useFade } from '@/ui/motion/useFade';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useKeyboardState } from '@/ui/useKeyboardState';
import { useStyles } from '@/ui/useStyles';
import type { ExampleQuery } from '../engine/chatAPI';
import { PromptsList } from './PromptsList';

interface Props {
  show: boolean;
  /** Questions to start with. */
  prompts?: readonly ExampleQuery[];
  onPromptPress: (query: ExampleQuery) => void;
}

/** The stylist's greeting, shown while the chat is empty. */
export function IntroOverlay({ show, prompts, onPromptPress }: Props) {
  const styles = useStyles(introStyles);
  const opacity = useFade(show, 200);
  const greeting = useFade(!useKeyboardState().isOpen, 250);
  const { chatIntro_title_1, chatIntro_title_2, chatIntro_title_3, chatIntro_title_4, chatIntro_title_5 } = strings;
  return (
    <Animated.View aria-hidden={!show} style={[styles.overlay, show ? styles.shown : styles.hidden, { opacity }]}>
      <Animated.View style={[styles.greeting, { opacity: greeting }]}>
        <Icon name="stylist" size={56} />
        <Text style={styles.text}>{strings.chatIntro_title_main.trim()}</Text>
        <Text style={styles.text}>
          {chatIntro_title_1}
          <Text style={styles.strong}>{chatIntro_title_2}</Text>
          {chatIntro_title_3}
          <Text style={styles.strong}>{chatIntro_title_4}</Text>
          {chatIntro_title_5}
        </Text>
      </Animated.View>
      {show && prompts && <PromptsList prompts={prompts} onPress={onPromptPress} />}
    </Animated.View>
  );
}

const introStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    shown: { pointerEvents: 'box-none' },
    hidden: { pointerEvents: 'none' },
    greeting: { alignItems: 'center', pointerEvents: 'none' },
    text: {
      marginTop: 12,
      marginHorizontal: '8%',
      ...textSize(18, 24),
      fontWeight: '500',
      textAlign: 'center',
      color: colors.black1,
    },
    strong: { color: colors.carnation },
  });
