import { StyleSheet, View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { deviceInfo } from '@/device/deviceInfo';
import { fill, strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Page } from './pages';
import { placeCards } from './placeCards';

type Props = { items: ClothingItem[]; suitsCount: number };

/** Items for the user in three rows. Each row is shifted further to the left than the one above. */
export function Clothes({ items, suitsCount }: Props) {
  const styles = useStyles(cardStyles);
  return (
    <Page
      title={fill(strings.photoAnalysis_toFind, suitsCount)}
      promise={[strings.photoAnalysis_notificationBannerClothes, strings.photoAnalysis_notificationTextEnd]}
    >
      <View style={styles.rows}>
        {placeCards(items, deviceInfo.hasNotch ? 6 : 5).map(({ item, picture, left, top }) => (
          <Image
            key={`${item.clothing_item_id} ${top}`}
            source={picture}
            contentFit="contain"
            style={[styles.card, { left, top }]}
          />
        ))}
      </View>
    </Page>
  );
}

const cardStyles = ({ borderRadius }: Theme) =>
  StyleSheet.create({
    rows: { flex: 1 },
    card: { position: 'absolute', width: 107, height: 134, borderRadius: borderRadius.extraSmall },
  });
