import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { PressableArea } from '@/ui/PressableArea';
import { Path, Svg } from '@/ui/svg';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from '../slides/SlideWrap';
import { StoryHeading } from '../slides/StoryHeading';
import { PromptPushPermissionV2 } from './PromptPushPermissionV2';
import { useAskForPushes } from './useAskForPushes';

export interface PushSlideProps {
  isCurrentSlide: boolean;
  /** Called whether the user has agreed or not. */
  onContinue: () => void;
  /** True while the answer is being sent. */
  pressDisabled: boolean;
}

/** Prepares the user for the phone's own question whether the app may send notifications. */
export function PromptPushPermission(props: PushSlideProps) {
  const { pushPromptV2 } = useExperiments();
  return pushPromptV2.value ? <PromptPushPermissionV2 {...props} /> : <DrawnPrompt {...props} />;
}

const report = (value: 'Yes' | 'No') =>
  KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingNotificationDone, { value });

/** Looks like the phone's own question. Its buttons work. */
function DrawnPrompt({ isCurrentSlide, onContinue, pressDisabled }: PushSlideProps) {
  const styles = useStyles(promptStyles);
  const { colors } = useTheme();
  const ask = useAskForPushes(isCurrentSlide);
  useEffect(() => {
    if (isCurrentSlide) KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingNotificationView);
  }, [isCurrentSlide]);

  function decline() {
    report('No');
    onContinue();
  }
  function allow() {
    report('Yes');
    ask(onContinue);
  }

  return (
    <SlideWrap style={styles.slide}>
      <StoryHeading>{strings.promptPush_title}</StoryHeading>
      <Text style={styles.text}>{strings.promptPush_text}</Text>
      <View style={styles.frame}>
        <View style={styles.prompt}>
          <View style={styles.question}>
            <Text style={styles.promptTitle}>{strings.promptPush_promptTitle}</Text>
            <Text style={styles.promptText}>{strings.promptPush_promptText}</Text>
          </View>
          <View style={styles.buttons}>
            <PressableArea disabled={pressDisabled} onPress={decline} style={styles.button}>
              <Text style={styles.buttonText}>{strings.promptPush_button1}</Text>
            </PressableArea>
            <View style={styles.line} />
            <PressableArea disabled={pressDisabled} onPress={allow} style={styles.button}>
              <Text style={[styles.buttonText, styles.wanted]}>{strings.promptPush_button2}</Text>
            </PressableArea>
          </View>
        </View>
      </View>
      <Svg width={44} height={56} viewBox="0 0 44 56" style={styles.arrow} aria-hidden>
        <Path
          d="M8 53c16-4 26-18 25-46M24 16 33 5l9 11"
          stroke={colors.carnation}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
    </SlideWrap>
  );
}

const promptStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center' },
    text: { ...text.header4.normal, marginTop: spacing.small, fontWeight: '400', textAlign: 'center' },
    frame: {
      width: '100%',
      maxWidth: 320,
      marginTop: spacing.semiLarge,
      padding: spacing.medium,
      borderWidth: 1,
      borderColor: colors.carnation,
      borderRadius: borderRadius.large,
    },
    prompt: { overflow: 'hidden', borderRadius: borderRadius.medium, backgroundColor: colors.gray15 },
    question: { gap: spacing.ultraSmall, padding: spacing.medium },
    promptTitle: { ...text.header4.normal, fontWeight: '600', ...textSize(16, 21), textAlign: 'center' },
    promptText: { ...text.paragraph2.normal, textAlign: 'center' },
    buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.gray5 },
    button: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', padding: spacing.ultraSmall },
    // the phone's own color
    buttonText: { ...text.header4.normal, fontWeight: '400', color: '#0A6BE0', textAlign: 'center' },
    wanted: { fontWeight: '600' },
    line: { width: StyleSheet.hairlineWidth, backgroundColor: colors.gray5 },
    arrow: { alignSelf: 'flex-end', marginTop: spacing.extraSmall, marginRight: '22%' },
  });
