import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PictureSlice } from '@/api/account';
import { isShopItem, type TextSearchResult } from '@/api/searchItems';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { ImageSource, useLoadImageTimeCalc } from '@/telemetry/imageStatistics';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { labels } from '@/ui/labels';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { sendFlowEvent } from '../addItemFlow';

type Props = {
  found: TextSearchResult;
  /** The garment is being added to the closet. */
  isAdding: boolean;
  /** Called with the address of the picture shown. */
  onNext: (picture: string) => void;
  onBack: () => void;
};

/** Shows one search result on the whole page, and asks whether it is the right garment. */
export function SearchItemView({ found, isAdding, onNext, onBack }: Props) {
  const styles = useStyles(viewStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useTypedNavigation();
  const timing = useLoadImageTimeCalc(isShopItem(found) ? ImageSource.catalogSearch : ImageSource.googleSearch);
  const picture = isShopItem(found) ? largest(found.images?.[0]?.slices_info) : found.main_slice;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(picture ? 'loading' : 'shown');

  useEffect(() => {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemPreview, { from: getCurrentRoute(navigation)?.name });
  }, [navigation]);

  function fail() {
    setState('failed');
    showError(strings.searchError);
  }
  function leave(action: 'back' | 'next', go: () => void) {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemPreviewDone, { action });
    go();
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.page.padding) }]}>
      <Image
        source={{ uri: picture }}
        alt={found.title}
        contentFit="contain"
        onLoadStart={timing.onLoadStart}
        onLoad={() => {
          timing.onLoadEnd();
          setState('shown');
        }}
        onError={fail}
        style={styles.picture}
      />
      {state === 'loading' && <ActivityIndicator size="large" color={styles.icon.color} style={styles.loader} />}
      <View style={styles.buttons}>
        <Touchable aria-label={labels.back} onPress={() => leave('back', onBack)} style={styles.back}>
          <Icon name="back" color={styles.icon.color} />
        </Touchable>
        <LargeButton
          text={strings.next}
          disabled={state === 'failed' || isAdding}
          isLoading={isAdding}
          onPress={() => leave('next', () => onNext(picture))}
          style={styles.next}
        />
      </View>
    </View>
  );
}

const largest = (slices: PictureSlice[] = []) =>
  [...slices].sort((one, other) => other.width * other.height - one.width * one.height)[0]?.url ?? '';

const viewStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { ...StyleSheet.absoluteFill, padding: spacing.medium, backgroundColor: colors.white },
    picture: { flex: 1 },
    loader: { position: 'absolute', top: '45%', alignSelf: 'center' },
    icon: { color: colors.black2 },
    buttons: { flexDirection: 'row', columnGap: spacing.small, marginTop: spacing.medium },
    back: {
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.medium,
      borderWidth: 2,
      borderColor: colors.black,
    },
    next: { flex: 1 },
  });
