import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { showDialog } from '@/device/dialog';
import { openUrl } from '@/device/links';
import { checkHasDaysPassed } from '@/general/time';
import { strings } from '@/i18n/strings';
import { settings } from '@/settings';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { CloseButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const closed = storedState<1>('QuestionnaireBanner.Visible');
void closed.read(); // loaded before the first render, so that nothing moves when the banner shows

/** Asks users who have had the app for two weeks how they like it, until they close the banner. */
export function QuestionnaireBanner() {
  const styles = useStyles(bannerStyles);
  const { time_created, user_id } = useAccountContext();
  if (useShared(closed) !== null || !checkHasDaysPassed(time_created, 14)) return null;

  async function openSurvey() {
    const url = `${settings.surveyUrl}?${new URLSearchParams({ utm_content: user_id })}`;
    if (!(await openUrl(url))) showDialog(`Unknown error while opening URL: ${url}. Please try again later`);
  }
  return (
    <View style={styles.frame}>
      <Touchable onPress={openSurvey} style={styles.card}>
        <Text style={styles.title}>{strings.questionnaire_title}</Text>
        <Text style={styles.text}>{strings.questionnaire_text}</Text>
        <View style={styles.button}>
          <Text style={styles.buttonText}>{strings.questionnaire_button}</Text>
          <Icon name="arrow" size={18} />
        </View>
      </Touchable>
      <CloseButton size={18} onPress={() => void closed.change(() => 1)} style={styles.close} />
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: { marginHorizontal: spacing.medium, marginBottom: spacing.large },
    card: {
      minHeight: 129,
      alignItems: 'flex-start',
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.black1,
    },
    title: { ...text.header3.normal, marginRight: spacing.large, color: colors.white },
    text: { ...text.paragraph1.normal, marginVertical: spacing.semiSmall, color: colors.white },
    button: {
      minWidth: 186,
      minHeight: 38,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.extraSmall,
      marginTop: 'auto',
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.white,
    },
    buttonText: { ...text.paragraph1.normal, fontWeight: '500' },
    close: { position: 'absolute', top: spacing.medium, right: spacing.medium },
  });
