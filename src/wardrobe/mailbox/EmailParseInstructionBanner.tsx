import { StyleSheet, View } from 'react-native';
import { Video } from '@/device/video';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useHint } from '@/state/hint';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CornerButton } from '../parts/CornerButton';

/** Invites to fill the closet from the mailbox, until the user has tried it or closes the banner. */
export function EmailParseInstructionBanner() {
  const styles = useStyles(bannerStyles);
  const { navigate } = useTypedNavigation();
  const { isDue, close } = useHint(AsyncStorageKeys.emailParseInstructionHidden);
  if (!isDue) return null;
  return (
    <View style={styles.banner}>
      <Video
        source={require('../../../assets/video/wardrobeEmailParse/instruction.mp4')}
        poster={require('../../../assets/video/wardrobeEmailParse/instruction_poster.jpg')}
        style={styles.film}
      />
      <Text role="heading" style={styles.title}>
        {strings.parseInstructionTitle}
      </Text>
      <Text style={styles.text}>{strings.parseInstructionDesc}</Text>
      <LargeButton
        text={strings.connectEmail}
        CustomIcon={<Icon name="plus" color={styles.icon.color} />}
        iconBeforeTitle
        onPress={() => navigate(ScreenNames.wardrobeEmailParse)}
        style={styles.button}
      />
      <CornerButton icon="close" label={strings.close} corner="topRight" onPress={close} />
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      marginHorizontal: spacing.medium,
      borderRadius: borderRadius.large,
      overflow: 'hidden',
      backgroundColor: colors.grayish,
    },
    film: { width: '100%', aspectRatio: 16 / 9 },
    title: { ...text.header3.bold, margin: spacing.medium, marginBottom: spacing.extraSmall },
    text: { ...text.paragraph1.normal, marginHorizontal: spacing.medium },
    icon: { color: colors.white },
    button: { margin: spacing.medium },
  });
