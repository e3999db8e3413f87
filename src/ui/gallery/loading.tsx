import { useState } from 'react';
import { View } from 'react-native';
import { useTimer } from '@/general/timers';
import { NoFavoriteItems, WardrobeAnimatedEmptyList } from '../emptyStates';
import { LargeButton } from '../LargeButton';
import { Loader } from '../Loader';
import { LoadingOverlay } from '../LoadingOverlay';
import { OverlayedActivityIndicator } from '../OverlayedActivityIndicator';
import { OutfitsScreenLoader, PreloadCatalog } from '../skeletons';
import { shown } from './shown';

export const loadingGallery = [
  shown('Loader', {
    small: (
      <View style={{ height: 60 }}>
        <Loader />
      </View>
    ),
    large: (
      <View style={{ height: 60 }}>
        <Loader size="large" />
      </View>
    ),
  }),
  shown('LoadingOverlay', {
    plain: (
      <View style={{ height: 160 }}>
        <LoadingOverlay title="Analyzing your photos... 1/3" subTitle="Give us a few seconds" />
      </View>
    ),
  }),
  shown('PreloadCatalog', { plain: <PreloadCatalog width={140} /> }),
  shown('OutfitsScreenLoader', { plain: <OutfitsScreenLoader />, 'one card': <OutfitsScreenLoader hideSkeletons /> }),
  shown('Empty states', {
    NoFavoriteItems: <NoFavoriteItems />,
    WardrobeAnimatedEmptyList: <WardrobeAnimatedEmptyList />,
  }),
  shown('OverlayedActivityIndicator', { 'for two seconds': <Busy /> }),
];

function Busy() {
  const [isBusy, setIsBusy] = useState(false);
  useTimer(() => setIsBusy(false), isBusy ? 2000 : null);
  return (
    <>
      <LargeButton text="Be busy" secondary onPress={() => setIsBusy(true)} />
      <OverlayedActivityIndicator visible={isBusy} />
    </>
  );
}
