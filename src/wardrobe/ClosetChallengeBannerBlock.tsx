import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Header } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ClosetChallengeBanner } from './challenge/ClosetChallengeBanner';
import { useWardrobeChallenge } from './wardrobeChallenge';

/** Leads to the day's check-in, while a challenge runs. */
export function ClosetChallengeBannerBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(blockStyles);
  const { duration, daysPassed, todayCompleted, challengeComplete } = useWardrobeChallenge();
  if (!duration || daysPassed === null || challengeComplete) return null;
  return (
    <View style={[styles.block, style]}>
      <Header role="heading">{strings.closetChallenge_header}</Header>
      <ClosetChallengeBanner
        duration={duration}
        daysPassed={daysPassed}
        collapsed={todayCompleted}
        onButtonPress={() => navigateByName(ScreenNames.takeOutfitPhoto)}
      />
    </View>
  );
}

const blockStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ block: { marginHorizontal: spacing.medium, rowGap: spacing.small } });
