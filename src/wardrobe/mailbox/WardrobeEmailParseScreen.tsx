import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { checkTaskAndCreate, sendEmailParseEvent, useEmailParseTask } from '../emailImport';
import { ConnectMailbox } from './ConnectMailbox';
import { ImportState } from './ImportState';

/** Fills the closet from the mailbox: the user connects it here, and sees the progress of the search. */
export default function WardrobeEmailParseScreen() {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const task = useEmailParseTask();
  const [isBusy, setIsBusy] = useState(false);
  useEffect(() => sendEmailParseEvent(AnalyticsEventsEnum.wardrobeEmailSyncView), []);

  async function connect() {
    setIsBusy(true);
    await checkTaskAndCreate();
    setIsBusy(false);
  }
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <NavBar title={strings.closetSync} />
      <View style={styles.content}>
        {task ? <ImportState task={task} isBusy={isBusy} /> : <ConnectMailbox onConnect={connect} isBusy={isBusy} />}
      </View>
    </View>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { flex: 1, padding: spacing.medium },
  });
