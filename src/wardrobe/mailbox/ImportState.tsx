import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LightButton } from '@/ui/buttons';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { type EmailParseTask, markTaskAsPassed } from '../emailImport';
import { openCloset } from './openCloset';
import { stageOf } from './stageOf';

/** The progress or the result of the import, and the next step. */
export function ImportState({ task, isBusy }: { task: EmailParseTask; isBusy: boolean }) {
  const styles = useStyles(stateStyles);
  const navigation = useTypedNavigation();
  const [progress] = useState(() => new Animated.Value(0));
  const { global_progress: toValue } = task;
  useEffect(() => {
    if (toValue > 0) Animated.timing(progress, { toValue, duration: 150, useNativeDriver: false }).start();
  }, [progress, toValue]);

  const stage = stageOf(task);
  const { icon, title, text } = wordsFor(stage);
  const tryAgain = (
    <LargeButton text={strings.unexpectedErrorButton} disabled={isBusy} onPress={() => void markTaskAsPassed()} />
  );
  const buttons = {
    failed: tryAgain,
    empty: (
      <>
        <LightButton text={strings.goToMyCloset} onPress={openCloset} style={styles.light} />
        {tryAgain}
      </>
    ),
    running: <LargeButton text={strings.gotIt} disabled={isBusy} onPress={navigation.goBack} />,
    found: (
      <LargeButton
        text={strings.showResults}
        disabled={isBusy}
        onPress={() => navigation.replace(ScreenNames.wardrobeEmailParsingResult, { task })}
      />
    ),
  };
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CircleProgress
          size={138}
          strokeWidth={8}
          progress={progress}
          backgroundColor="rgba(248, 84, 93, 0.2)"
          progressColor={styles.red.color}
          aria-label={strings.closetSync}
        >
          <Icon name={icon} size={48} strokeWidth={1.4} color={styles.red.color} />
        </CircleProgress>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </ScrollView>
      <View style={styles.buttons}>{buttons[stage]}</View>
    </>
  );
}

function wordsFor(stage: ReturnType<typeof stageOf>) {
  if (stage === 'running') return { icon: 'syncing', title: strings.syncTitle, text: strings.syncDesc } as const;
  if (stage === 'found') {
    return { icon: 'synced', title: strings.syncCompletedTitle, text: strings.syncCompletedDesc } as const;
  }
  return { icon: 'syncFailed', title: strings.noPurchasesTitle, text: strings.noPurchasesDesc } as const;
}

const stateStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.medium },
    red: { color: colors.carnation },
    title: { ...text.header2.bold, marginTop: spacing.large, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', marginTop: spacing.small, textAlign: 'center' },
    buttons: { rowGap: spacing.small },
    light: { minHeight: 56 },
  });
