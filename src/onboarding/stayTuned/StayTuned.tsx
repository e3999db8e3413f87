import { Image, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';

/** Thanks for the e-mail address. */
export function StayTuned() {
  const styles = useStyles(pageStyles);
  const goBack = useGoBack();
  return (
    <View style={styles.page}>
      <View style={styles.thanks}>
        <Image source={require('../../../assets/images/thankYou.png')} resizeMode="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {strings.maleStayTuned_thanks}
        </Text>
        <Text style={styles.text}>{strings.maleStayTuned_mailReceived}</Text>
      </View>
      <LargeButton text={strings.awesomeCantWait} onPress={goBack} />
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium },
    thanks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    picture: { width: 200, height: 200 },
    title: { ...text.display, textAlign: 'center' },
    text: { ...textSize(18), color: colors.black1, textAlign: 'center' },
  });
