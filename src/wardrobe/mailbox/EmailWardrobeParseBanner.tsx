import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { EmailParseFlow, markTaskAsPassed, setEmailParseFlow, useEmailParseTask } from '../emailImport';
import { CornerButton } from '../parts/CornerButton';
import { stageOf } from './stageOf';

/** Shows the progress of the import from the mailbox, and leads to the garments found. */
export function EmailWardrobeParseBanner() {
  const styles = useStyles(bannerStyles);
  const { navigate } = useTypedNavigation();
  const task = useEmailParseTask();
  if (!task) return null;

  const stage = stageOf(task);
  if (stage === 'failed' || stage === 'empty') {
    const tryAgain = () => {
      void markTaskAsPassed();
      setEmailParseFlow(EmailParseFlow.banner);
      navigate(ScreenNames.wardrobeEmailParse);
    };
    return (
      <View style={[styles.banner, styles.row]}>
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {strings.unableToParse.trim()}
          </Text>
          <LargeButton text={strings.unexpectedErrorButton} onPress={tryAgain} style={styles.button} />
        </View>
        <Image
          source={require('../../../assets/images/wardrobeEmailParse/banner_placeholder.png')}
          alt=""
          contentFit="contain"
          style={styles.picture}
        />
        <CornerButton icon="close" label={strings.close} corner="topRight" onPress={markTaskAsPassed} />
      </View>
    );
  }

  const isDone = stage === 'found';
  const showResults = () => {
    setEmailParseFlow(EmailParseFlow.banner);
    navigate(ScreenNames.wardrobeEmailParsingResult, { task });
  };
  return (
    <View style={styles.banner}>
      <View style={styles.row}>
        <View style={styles.circle}>
          <Icon name={isDone ? 'synced' : 'syncing'} color={styles.red.color} />
        </View>
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {isDone ? strings.syncCompletedTitle : strings.syncInProgress}
          </Text>
          <ProgressBar percentage={task.global_progress} />
        </View>
      </View>
      {isDone && <LargeButton text={strings.viewResults} onPress={showResults} style={styles.button} />}
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      marginHorizontal: spacing.medium,
      padding: spacing.medium,
      rowGap: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.small },
    words: { flex: 1, rowGap: spacing.extraSmall },
    circle: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      backgroundColor: colors.white,
    },
    red: { color: colors.carnation },
    title: text.header4.bold,
    button: { minHeight: 44, borderRadius: 22 },
    picture: { width: 104, height: 104, marginRight: spacing.large },
  });
