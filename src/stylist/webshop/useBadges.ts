import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Shot } from '@/api/records';
import { isAndroid } from '@/device/platform';
import type { WebPageHandle } from '@/device/webPageProps';
import { useDelayed, useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { getScreenSize } from '@/ui/scale';
import { useRecognizeItems } from '@/wardrobe/useRecognizeItems';
import type { WebShopParams } from '../screens';
import { judge } from '../useJudgedShot';
import { badgeScript } from './badgeScript';
import { readMessage } from './pageMessages';
import { factsScript, type Results, readyScript } from './pageScripts';
import { isBareHome, isOfShop } from './shopSite';

const androidDelayMs = 1500;
const redrawDelayMs = 1000;

/**
 * The stylist's badges on the pictures of a shop's page. A tap starts the check of the garment. The badge then shows
 * the result for as long as the shop is open.
 */
export function useBadges({ link, shopTitle, switchKey = '' }: WebShopParams) {
  const page = useRef<WebPageHandle>(null);
  const results = useRef<Results>(new Map());
  const isOpen = useIsOpen();
  const navigation = useNavigation();
  const recognizeItems = useRecognizeItems();

  function redraw() {
    const { width: windowWidth, height: windowHeight } = getScreenSize();
    const facts = { windowWidth, windowHeight, shopSwitchKey: switchKey, results: results.current };
    page.current?.run(factsScript(facts));
    page.current?.run(badgeScript(switchKey, strings.checkItemButton_title));
  }
  const redrawSoon = useDelayed(redraw, redrawDelayMs);
  useTimer(redraw, isAndroid ? androidDelayMs : null); // Android reports the page as loaded before it is ready
  const isFocused = useIsFocused();
  const redrawOnReturn = useEffectEvent(redraw);
  useEffect(() => {
    if (isFocused) redrawOnReturn(); // while the page is covered, its pictures have no sizes
  }, [isFocused]);

  async function showResult(imageId: string, { image_id }: Shot) {
    const { shot } = (await judge(image_id, isOpen)) ?? {};
    const { match: suits, score: matchPercent } = shot?.compatibility.score_compatibility_v2 ?? {};
    if (suits === undefined || matchPercent === undefined) return;
    results.current = new Map(results.current).set(imageId, { suits, matchPercent });
    page.current?.run(readyScript);
    redrawSoon();
  }
  /**
   * Accepts messages only from the shop itself, not from other sites embedded in its page, and only while the user can
   * tap on it.
   */
  function hear(text: string, url: string) {
    const message = navigation.isFocused() && isOfShop(link, url) && readMessage(text);
    if (!message) return;
    if (message.wish === 'redraw') return redraw();
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIWebWidgetAddWardrobe);
    const { imageUrl, imageId } = message;
    void recognizeItems({ imageUrl, shopTitle, imageId, webViewShowResults: showResult });
  }
  const greet = (url: string) => {
    if (!isBareHome(url)) redraw();
  };
  return { page, hear, greet };
}

function useIsOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
