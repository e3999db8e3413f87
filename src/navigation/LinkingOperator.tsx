import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useSplash } from '@/app/SplashProvider';
import { closeInAppBrowser } from '@/device/inAppBrowser';
import { initialLink, onLink } from '@/device/links';
import { initialNotification, onNotificationOpen, type PushMessage } from '@/device/push';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useModal } from '@/ui/ModalProvider';
import { openChat, readChatMessage } from './links/chatMessage';
import { pathOf } from './links/linkPath';
import { useParseUrlData } from './links/useParseUrlData';
import { navigationRef } from './navigate';

const pauseMs = 500;

/**
 * Opens what app links and pressed notifications ask for, including those that started the app. If several come at
 * once, only the last one is followed. One that comes before there are screens waits for them.
 */
export function LinkingOperator({ children }: { children: ReactNode }) {
  const { hideSplashScreen } = useSplash();
  const { setModalVisible } = useModal();
  const parseUrlData = useParseUrlData();
  const uncover = useEffectEvent(() => setModalVisible(false)); // a sheet would cover the screen that opens
  const followPath = useEffectEvent((path: string) => {
    hideSplashScreen();
    parseUrlData(path);
  });

  useEffect(() => {
    let pending: ReturnType<typeof setTimeout>;
    function schedule(follow: () => void) {
      clearTimeout(pending);
      pending = setTimeout(() => {
        if (!navigationRef.isReady()) return schedule(follow);
        void closeInAppBrowser();
        follow();
      }, pauseMs);
    }
    function openLink(link: string | null | undefined) {
      const path = link && pathOf(link);
      if (path) schedule(() => followPath(path));
    }
    function openNotification(message: PushMessage | null) {
      if (!message) return;
      KivAnalytics.fcmPushOpenedApp(message);
      openLink(message.deeplink);
      const chatMessage = readChatMessage(message.data ?? {});
      if (chatMessage)
        schedule(() => {
          uncover();
          openChat(chatMessage);
        });
    }
    const stops = [onNotificationOpen(openNotification), onLink(openLink)];
    initialNotification().then(openNotification, () => {});
    initialLink().then(openLink, () => {});
    return () => {
      clearTimeout(pending);
      for (const stop of stops) stop();
    };
  }, []);
  return children;
}
