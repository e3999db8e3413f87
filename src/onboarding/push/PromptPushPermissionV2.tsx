import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StorySlide } from '../slides/StorySlide';
import type { PushSlideProps } from './PromptPushPermission';

/**
 * Lists what the app would notify the user of. The slide's own button asks for the permission; the link here skips it.
 */
export function PromptPushPermissionV2({ isCurrentSlide, onContinue }: Omit<PushSlideProps, 'pressDisabled'>) {
  const styles = useStyles(skipStyles);
  useEffect(() => {
    if (isCurrentSlide) KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingNotificationViewV2);
  }, [isCurrentSlide]);
  return (
    <>
      <StorySlide
        picture={require('../../../assets/images/onboarding/bell.png')}
        title={strings.promptPush2_title}
        text={strings.promptPush2_desc}
      />
      <Touchable onPress={onContinue} hitSlop={12} style={styles.link}>
        <Text style={styles.skip}>{strings.skip}</Text>
      </Touchable>
    </>
  );
}

const skipStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    link: { alignSelf: 'center', padding: spacing.small },
    skip: { ...text.header4.uppercase, fontWeight: '600' },
  });
