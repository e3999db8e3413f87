import { sendFlowEvent, setAddItemHandler, setFlow, useAddItemFlow } from './addItemFlow';
import { refreshStat, useWardrobeStat } from './stat';

/**
 * The user's wardrobe as all features see it: counts against targets, and the flow in which garments are being added.
 * Who needs only one of them takes `useWardrobeStat` or `sendFlowEvent` alone, and is redrawn less.
 */
export function useWardrobeV2Context() {
  const { isEnoughItems, ...counts } = useWardrobeStat();
  return {
    ...counts,
    ...useAddItemFlow(),
    isEnoughItemsInWardrobe: isEnoughItems,
    refreshStat,
    setFlow,
    setAddItemHandler,
    sendFlowEvent,
  };
}
