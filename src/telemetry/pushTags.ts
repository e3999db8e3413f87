import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { tagPushUser } from '@/device/pushTags';
import { checkIsTheSameDay, getToday } from '@/general/time';
import { retrieveData, storeData } from '@/state/keyValue';

/** What the push service knows about a user, to choose who gets a message. */
export const OneSignalTags = {
  lastOpenAIStylist: 'lastOpenAIStylist',
  lastOpenItemView: 'lastOpenItemView',
  lastOpenCatalogMain: 'lastOpenCatalogMain',
  lastOpenWardrobe: 'lastOpenWardrobe',
  lastOpenProfile: 'lastOpenProfile',
  lastOpenWebViewStore: 'lastOpenWebViewStore',
  lastOpenSubscriptionLooks: 'lastOpenSubscriptionLooks',
  lastOpenWardrobeLooks: 'lastOpenWardrobeLooks',
  lastOpenMakeUp: 'lastOpenMakeUp',
  lastAddedItemToBag: 'lastAddedItemToBag',
  lastPressBuyInStore: 'lastPressBuyInStore',
  lastPressViewGeneratedOutfits: 'lastPressViewGeneratedOutfits',
  lastOutfitEdited: 'lastOutfitEdited',
  lastOpenColorProfile: 'lastOpenColorProfile',
  lastOpenStyleType: 'lastOpenStyleType',
  quizStarted: 'quizStarted',
  measurementsStarted: 'measurementsStarted',
  shopDepartment: 'shopDepartment',
  deeplinkOpen: 'deeplinkOpen',
  webUser: 'web_user',
  colorTypeDiscovered: 'color_type_discovered',
  colorTypeChanged: 'color_type_changed',
  styleTypeDiscovered: 'style_type_discovered',
  colorTypeAdoptionFinished: 'color_type_adoption_finished',
  styleTypeAdoptionFinished: 'style_type_adoption_finished',
} as const;

export type OneSignalTag = (typeof OneSignalTags)[keyof typeof OneSignalTags];

/** Sends a tag to the push service. Sending it again does no harm, and a failure doesn't reach the caller. */
export const OneSignalSendTag = (tag: OneSignalTag, value: string) => void tagPushUser(tag, value);

/** Returns a function that sends the tag, with the current time as its value, unless it was already sent today. */
export const useSendTagOncePerDay = (tag: OneSignalTag) => () => void sendTagOncePerDay(tag);

/** Sends the tag, if there is one, the first time each day that the screen is shown. */
export function useSendTagOncePerDayOnFocus(tag: OneSignalTag | undefined) {
  useFocusEffect(
    useCallback(() => {
      if (tag) void sendTagOncePerDay(tag);
    }, [tag]),
  );
}

export async function sendTagOncePerDay(tag: OneSignalTag) {
  const key = `OneSignalTags/${tag}`;
  if (checkIsTheSameDay(await retrieveData(key))) return;
  const now = getToday();
  OneSignalSendTag(tag, String(Date.parse(now) / 1000));
  await storeData(key, now);
}
