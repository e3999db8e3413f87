import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TextSearchResult } from '@/api/searchItems';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { useHint } from '@/state/hint';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useBackCloses } from '@/ui/useBackCloses';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { AddItemFlow } from '../addItem';
import { sendFlowEvent, setFlow } from '../addItemFlow';
import { useFindGarments } from '../parts/useFindGarments';
import { useTakePhoto } from '../parts/useTakePhoto';
import type { AddItemScreenParams } from '../screens';
import { useSelectFromGallery } from '../useSelectFromGallery';
import { AddItemsBlock } from './AddItemsBlock';
import { GalleryAndSearch } from './GalleryAndSearch';
import { SearchItemView } from './SearchItemView';
import { UnsentGarments } from './UnsentGarments';
import { useAddFoundItem } from './useAddFoundItem';
import { useTextSearch } from './useTextSearch';

export type LayoutProps = {
  search: ReturnType<typeof useTextSearch>;
  flow?: string;
  /** The hint that several photos can be added together. It shows until the user closes it. */
  tooltip: { isDue: boolean; close: () => void };
  /** Opens the phone's own photo picker. */
  choosePhotos: () => void;
  /** `onAdded` is called once the garments are in the closet. */
  addPhotos: (photos: string[], onAdded?: () => void) => void;
  takePhoto: () => void;
  onSelect: (found: TextSearchResult) => void;
};

/** All ways to add a garment: the user's photos, the camera, and a search by words. */
export default function AddItemWithCards({ route }: ScreenProps<AddItemScreenParams | undefined>) {
  const params = route.params ?? {};
  const { flow, sourcePath, onSkip } = params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { wardrobeVideoInstruction } = useExperiments();
  const isFocused = useIsFocused(); // photos on their way to the next page don't show here before it has opened
  const [found, setFound] = useState<TextSearchResult | null>(null);
  const closeFound = useCallback(() => setFound(null), []);
  useBackCloses(found !== null, closeFound);
  const search = useTextSearch(flow);
  const { onTakePhoto } = useTakePhoto(params);
  const findGarments = useFindGarments(params);
  const { addFound, isAdding } = useAddFoundItem({ ...params, findGarments, onDone: closeFound });
  const selectFromGallery = useSelectFromGallery({
    selectionLimit: 10,
    flowType: 'gallery',
    from: sourcePath,
    feature: 'Wardrobe',
  });
  const tooltip = useHint('photosTooltip', '1');

  useEffect(() => setFlow(null), []);
  const reportView = useCallback(
    () => KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemStart, { from: sourcePath, flow }),
    [sourcePath, flow],
  );
  useFocusEffect(reportView);

  const addPhotos: LayoutProps['addPhotos'] = (photos, onAdded) => findGarments(photos, { way: 'gallery', onAdded });
  function choosePhotos() {
    setFlow('gallery');
    void selectFromGallery({
      onImageSelected: (photo) => addPhotos([photo]),
      onImagesSelected: (photos) => addPhotos(photos),
      onCancel: () => sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemGalleryCancel),
    });
  }
  function leave() {
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemBack);
    goBack();
  }

  const Layout = wardrobeVideoInstruction.value ? GalleryAndSearch : AddItemsBlock;
  return (
    <View style={styles.page}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.gap.height) }]}>
        <NavBar
          title={flow === AddItemFlow.textSearch ? strings.searchInGoogle : strings.addItemsWithCards_title}
          onBackButtonPress={leave}
        >
          {onSkip && (
            <JitterTouchableOpacity hitSlop={10} onPress={onSkip}>
              <Text style={styles.skip}>{strings.skip}</Text>
            </JitterTouchableOpacity>
          )}
        </NavBar>
        {isFocused && <UnsentGarments params={params} style={styles.unsent} />}
        <Layout
          search={search}
          flow={flow}
          tooltip={tooltip}
          choosePhotos={choosePhotos}
          addPhotos={addPhotos}
          takePhoto={() => onTakePhoto()}
          onSelect={setFound}
        />
      </View>
      {found && (
        <SearchItemView
          found={found}
          isAdding={isAdding}
          onNext={(picture) => void addFound(found, picture)}
          onBack={closeFound}
        />
      )}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    gap: { height: spacing.medium },
    unsent: { marginHorizontal: spacing.medium },
    skip: { ...text.header4.normal, marginRight: spacing.medium },
  });
