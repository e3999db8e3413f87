import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { clothesPictures } from '../clothesPictures';
import { ChallengeDaysBar } from './ChallengeDaysBar';

type Props = {
  duration: number;
  daysPassed: number;
  onButtonPress: () => void;
  /** Today's check-in is done. */
  collapsed: boolean;
};

/** Invites to the day's check-in, and shows how many are done. */
export function ClosetChallengeBanner({ duration, daysPassed, onButtonPress, collapsed }: Props) {
  const styles = useStyles(bannerStyles);
  const { gender } = useAccountContext();
  const days = <ChallengeDaysBar duration={duration} daysPassed={daysPassed} />;
  if (collapsed) {
    return (
      <View style={styles.banner}>
        <Text style={styles.largeText}>{strings.closetChallenge_captureOutfit}</Text>
        {days}
      </View>
    );
  }
  return (
    <View style={styles.banner}>
      <Image source={clothesPictures[gender]} alt="" contentFit="contain" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {strings.closetChallenge_completeToday}
      </Text>
      <Text style={styles.text}>{strings.closetChallenge_captureOutfit}</Text>
      {days}
      <LargeButton
        text={strings.closetChallenge_completeCheckIn}
        uppercase={false}
        withArrow
        onPress={onButtonPress}
        style={styles.button}
      />
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'center',
      rowGap: spacing.small,
      padding: spacing.medium,
      borderRadius: 20,
      overflow: 'hidden',
      backgroundColor: colors.grayish,
    },
    picture: { width: '100%', maxWidth: 302, aspectRatio: 302 / 154 },
    title: { ...text.header3.bold, textAlign: 'center' },
    text: { ...text.paragraph1.normal, textAlign: 'center' },
    largeText: { ...text.header4.normal, textAlign: 'center', color: colors.black },
    button: { alignSelf: 'stretch', marginTop: spacing.ultraSmall },
  });
