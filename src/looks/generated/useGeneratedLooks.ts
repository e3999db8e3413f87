import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { thisUser } from '@/api/credentials';
import { type Turn, useLatest } from '@/api/latest';
import { generateLook } from '@/api/looksAPI';
import type { Look } from '@/api/records';
import { updateLooks } from '@/state/events';
import { useShared } from '@/state/sharedState';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { dislikedLooks } from '../favorites';
import { generateLookFromClothingItemFromImage } from '../generateLookFromPhoto';
import type { RecommendationsParams } from '../screens';
import { waitForLooks } from '../waitForLooks';
import { pickPhotoColors } from './photoColors';

/** Requests outfits for a garment, a photo or its colors. `onFail` is called if none could be made. */
export function useGeneratedLooks(params: RecommendationsParams, onFail: () => void) {
  const [looks, setLooks] = useState<Look[]>([]);
  const [colors, setColors] = useState<string[]>([]);
  const disliked = useShared(dislikedLooks) ?? [];
  const visible = looks.filter(({ look_id }) => !disliked.includes(look_id));

  /** `known`: how many outfits there were before this order. */
  const [order, setOrder] = useState({ n: 1, known: 0, isDone: false });
  const areAllDisliked = looks.length > order.known && visible.length === 0;
  if (order.isDone && areAllDisliked) setOrder({ n: order.n + 1, known: looks.length, isDone: false });

  const orders = useLatest();
  const shown = useRef(new Set<number>());
  function show(finished: Look[]) {
    const fresh = finished.filter(({ look_id }) => !shown.current.has(look_id));
    if (shown.current.size === 0) {
      if (params.isColor) KivAnalytics.PWCFinish();
      else KivAnalytics.GIFinish();
    }
    fresh.forEach(({ look_id }) => shown.current.add(look_id));
    setLooks((before) => [...before, ...fresh]);
  }

  const make = useEffectEvent(() => {
    const turn = orders.start();
    void followOrder(params, turn, { show, showColors: setColors }).then(() => {
      if (!turn.isCurrent()) return;
      setOrder((now) => ({ ...now, isDone: true }));
      if (shown.current.size === order.known) onFail();
    });
  });
  useEffect(() => make(), [order.n]);

  return { looks: visible, colors, isMaking: !order.isDone };
}

type Shown = { show: (finished: Look[]) => void; showColors: (colors: string[]) => void };

/** Resolves when all outfits are finished or have failed. Never rejects. */
async function followOrder(params: RecommendationsParams, turn: Turn, { show, showColors }: Shown) {
  const ordered = await orderLooks(params, showColors).catch(() => null);
  updateLooks();
  if (ordered && turn.isCurrent()) await waitForLooks(ordered, show, turn);
}

async function orderLooks(params: RecommendationsParams, showColors: (colors: string[]) => void) {
  const { item, imageUri, isColor, itemFromPersonalWardrobe, ml_category_group_id, customOrigin } = params;
  const user_clothing_item_id = item && 'image_id' in item ? item.image_id : undefined;
  const clothing_item_id = item && 'clothing_item_id' in item ? item.clothing_item_id : undefined;
  const user = thisUser();
  if (isColor) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.PWCOutfitsView);
    const colors = imageUri ? await pickPhotoColors(imageUri) : [];
    showColors(colors);
    return colors.length ? generateLook({ colors }, user) : null;
  }
  if (item && !itemFromPersonalWardrobe) return generateLook({ clothing_item_id, user_clothing_item_id }, user);
  return generateLookFromClothingItemFromImage({ imageUri, user_clothing_item_id, ml_category_group_id, customOrigin });
}
