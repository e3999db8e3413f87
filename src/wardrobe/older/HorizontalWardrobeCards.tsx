import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import type { Shot } from '@/api/records';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { spacing } from '@/ui/theme';
import { useGarmentRow } from '../parts/useGarmentRow';
import { WardrobeItemCard } from '../WardrobeItemCard';
import { WardrobePlaceholder } from '../WardrobePlaceholder';

const isKept = ({ item }: Shot) => item.is_liked;

const heights = { cards: 288, placeholder: 187 };

/** The newest garments of the closet. When the last one is removed, the row shrinks smoothly. */
export function HorizontalWardrobeCards() {
  const navigation = useTypedNavigation();
  const { items, isLoading } = useGarmentRow({ is_liked: true });
  const isEmpty = items.length === 0;
  const [minHeight] = useState(() => new Animated.Value(heights.cards));
  const toValue = isEmpty && !isLoading ? heights.placeholder : heights.cards;
  useEffect(
    () => Animated.timing(minHeight, { toValue, duration: 250, useNativeDriver: false }).start(),
    [minHeight, toValue],
  );
  const openAll = () =>
    navigation.navigate(ScreenNames.wardrobeMyItems, {
      frontendFilter: isKept,
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  return (
    <CarouselWrapper headerText={strings.myItems} hideActionButton={isEmpty} onActionButtonPress={openAll}>
      <Animated.View style={{ minHeight }}>
        {isEmpty ? (
          !isLoading && <WardrobePlaceholder type="myItems" />
        ) : (
          <ScrollView
            horizontal
            scrollsToTop={false}
            showsHorizontalScrollIndicator={false}
            snapToInterval={160 + spacing.small}
            decelerationRate="fast"
            contentContainerStyle={styles.row}
          >
            {items.map((shot) => (
              <WardrobeItemCard key={shot.image_id} item={shot} />
            ))}
          </ScrollView>
        )}
      </Animated.View>
    </CarouselWrapper>
  );
}

const styles = StyleSheet.create({ row: { columnGap: spacing.small, paddingHorizontal: spacing.medium } });
