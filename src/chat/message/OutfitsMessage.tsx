import { View } from 'react-native';
import type { Look } from '@/api/records';
import { strings } from '@/i18n/strings';
import { RequestStatuses } from '@/looks/lookRecords';
import { OutfitBlockType, OutfitsBlockList } from '@/looks/OutfitsBlockList';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from './messageStyles';

/** Outfits made by the stylist, or still being made. */
export function OutfitsMessage({ looks }: { looks: readonly Look[] }) {
  const styles = useStyles(messageStyles);
  const inState = (state: string) => looks.filter((look) => look.generate_context?.state === state);
  const isProcessing = inState(RequestStatuses.PROCESSING).length > 0;
  const failed = inState(RequestStatuses.FAILED);
  return (
    <View style={styles.outfits}>
      <OutfitsBlockList
        looks={isProcessing ? [] : looks.filter((look) => !failed.includes(look))}
        state={isProcessing ? 'loading' : 'ready'}
        type={OutfitBlockType.service}
        eventPrefix="chat"
        hideShareButton
        // no error if the list is empty because the user has disliked all outfits
        empty={<Text style={styles.failed}>{failed.length === looks.length && strings.unexpectedErrorShort}</Text>}
      />
    </View>
  );
}
