import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ApiAuth } from '@/api/apiAuth';
import { deleteChat, mainChat } from '@/chat/chats';
import {
  AT_CASES,
  CT_CASES,
  clearChatStartersData,
  type DialogueTypes,
  setActiveATCase,
  setActiveCTCase,
} from '@/chat/starterCases';
import { restartApp } from '@/device/restart';
import { afterwards } from '@/general/timers';
import { navigateByName } from '@/navigation/navigate';
import { settings } from '@/settings';
import { setApiHost } from '@/state/actions';
import { updateLooks } from '@/state/events';
import { useAppDispatch } from '@/state/hooks';
import { clearStorage } from '@/state/keyValue';
import { ListOption } from '@/ui/controls/ListOption';
import { useModal } from '@/ui/ModalProvider';
import { Body } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const restartMs = 500;

/** For engineers: opens states that are hard to get into, and switches to other backends. */
export function DeveloperMenu() {
  const { setModalVisible } = useModal();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles(menuStyles);
  const [cases, setCases] = useState<readonly DialogueTypes[]>();

  function switchHost(host: string) {
    dispatch(setApiHost(host));
    afterwards(restartApp, restartMs);
  }
  async function begin(dialogue: DialogueTypes) {
    await clearChatStartersData();
    await (cases === AT_CASES ? setActiveATCase(dialogue) : setActiveCTCase(dialogue));
  }
  const closing = (act: () => unknown) => () => {
    setModalVisible(false);
    void act();
  };
  const items: [text: string, onPress: () => void][] = cases
    ? cases.map((dialogue) => [dialogue, closing(() => begin(dialogue))])
    : [
        ['Open CT adoption list', () => setCases(CT_CASES)],
        ['Open AT adoption list', () => setCases(AT_CASES)],
        ['Clear chat', closing(() => deleteChat(mainChat))],
        ['Go to onboarding', closing(() => navigateByName('intro'))],
        ['Logout', closing(() => ApiAuth.logout())],
        ['Clean storage', closing(() => clearStorage().then(restartApp, () => {}))],
        ['Generate daily looks', closing(updateLooks)],
        ['Dev host', closing(() => switchHost(settings.devApiHost))],
        ['Prod host', closing(() => switchHost(settings.prodApiHost))],
      ];

  return (
    <ScrollView style={[styles.menu, { maxHeight: height * 0.8 }]} contentContainerStyle={{ paddingBottom: bottom }}>
      {items.map(([text, onPress]) => (
        <ListOption key={text} onPress={onPress}>
          <Body>{text}</Body>
        </ListOption>
      ))}
    </ScrollView>
  );
}

const menuStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({ menu: { flexGrow: 0, padding: spacing.medium, backgroundColor: colors.white } });
