import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePagedList } from '@/api/usePagedList';
import { type LibraryPage, newestPhoto, readPhotoLibrary } from '@/device/photoLibrary';
import { pickPhotos } from '@/device/photoPicker';
import { useAppState } from '@/general/activity';
import { fill, strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Checkmark as CheckmarkBadge } from '@/ui/CheckmarkBadge';
import { Image } from '@/ui/Image';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { PagedList } from '@/ui/PagedList';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { texts } from '../parts/texts';

type Props = {
  /** Addresses of the photos chosen. */
  selected: string[];
  /** Called with the address of the photo that was tapped. */
  onImageSelect: (photo: string) => void;
  onTakePhoto: () => void;
  selectionLimit?: number;
};

const columns = 4;
const gap = 2;
const pageSize = 120;
type Cell = { photo: string } | { tile: 'take' | 'choose' };

/** The user's photos, to choose from. Photos that the app may not read are in the phone's own picker. */
export function GalleryList({ selected, onImageSelect, onTakePhoto, selectionLimit = 10 }: Props) {
  const styles = useStyles(gridStyles);
  const size = (useWindowDimensions().width - (columns - 1) * gap) / columns;
  const [isPartial, setIsPartial] = useState(false);
  const [loadPage] = useState(() => pagesOfLibrary(() => setIsPartial(true)));
  const library = usePagedList(loadPage);
  // The user may have taken a photo meanwhile, or granted access. After the first page a reload would make the list
  // jump.
  useAppState(async (state) => {
    if (state !== 'active' || library.items.length >= pageSize) return;
    if (library.items.length > 0 || (await newestPhoto().catch(() => null))) void library.reload();
  });
  const [chosen, setChosen] = useState<string[]>([]);
  const isFull = selected.length >= selectionLimit;
  const isEmpty = library.state !== 'loading' && library.items.length === 0;
  const cells: Cell[] = [
    { tile: 'take' },
    ...(isPartial || isEmpty ? [{ tile: 'choose' as const }] : []),
    ...[...chosen, ...library.items].map((photo) => ({ photo })),
  ];

  async function choosePhotos() {
    try {
      const photos = (await pickPhotos(selectionLimit - selected.length)) ?? [];
      const fresh = photos.map(({ uri }) => uri).filter((uri) => !chosen.includes(uri));
      setChosen((now) => [...now, ...fresh]);
      fresh.forEach(onImageSelect);
    } catch {
      showError(texts.pickerFailed);
    }
  }

  return (
    <View style={styles.page}>
      <PagedList
        items={cells}
        loadMore={library.loadMore}
        columns={columns}
        gap={gap}
        keyOf={(cell) => ('tile' in cell ? cell.tile : cell.photo)}
        renderItem={(cell) => {
          if ('tile' in cell) {
            return cell.tile === 'take' ? (
              <Tile icon="camera" text={strings.takePhoto} size={size} onPress={onTakePhoto} />
            ) : (
              <Tile icon="gallery" text={strings.choosePhoto} size={size} isOff={isFull} onPress={choosePhotos} />
            );
          }
          const isSelected = selected.includes(cell.photo);
          return (
            <Touchable
              role="checkbox"
              aria-label={strings.profileV2_selectPhotoTitle}
              aria-checked={isSelected}
              disabled={isFull && !isSelected}
              onPress={() => onImageSelect(cell.photo)}
              style={{ width: size, height: size }}
            >
              <Unrecorded style={styles.page}>
                <Image source={{ uri: cell.photo }} alt="" style={styles.page} />
              </Unrecorded>
              <CheckmarkBadge active={isSelected} />
              {isFull && !isSelected && <View style={styles.veil} />}
            </Touchable>
          );
        }}
        style={styles.grid}
      />
      {isFull && <Text style={styles.notice}>{fill(strings.youCanAdd, selectionLimit)}</Text>}
    </View>
  );
}

type TileProps = { icon: IconName; text: string; size: number; isOff?: boolean; onPress: () => void };

function Tile({ icon, text, size, isOff, onPress }: TileProps) {
  const styles = useStyles(gridStyles);
  const Drawing = icon === 'gallery' ? PhotosIcon : Icon;
  return (
    <Touchable disabled={isOff} onPress={onPress} style={[styles.tile, { width: size, height: size }]}>
      <View style={styles.circle}>
        <Drawing name={icon} size={20} color={styles.tileText.color} />
      </View>
      <Text numberOfLines={2} style={styles.tileText}>
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * Returns the loader of the list's pages. Each page of the library says where the next one begins, so the list ends at
 * a page that can't be read.
 */
function pagesOfLibrary(onPartial: () => void) {
  let next: LibraryPage['next'];
  return async (offset: number) => {
    if (offset > 0 && !next) return { items: [] };
    const page = await readPhotoLibrary(offset ? pageSize : pageSize - 1, offset ? next : undefined).catch(
      (): LibraryPage => ({ photos: [], isPartial: true }),
    );
    next = page.next;
    if (page.isPartial) onPartial();
    return { items: page.photos };
  };
}

const gridStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    grid: { marginTop: spacing.medium },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    tile: { alignItems: 'center', justifyContent: 'center', rowGap: 4, backgroundColor: colors.athensGray },
    circle: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: colors.white,
    },
    tileText: { ...text.paragraph2.normal, color: colors.black2, textAlign: 'center' },
    notice: {
      ...text.paragraph1.normal,
      position: 'absolute',
      bottom: spacing.large,
      alignSelf: 'center',
      paddingHorizontal: spacing.medium,
      paddingVertical: spacing.small,
      borderRadius: borderRadius.large,
      overflow: 'hidden',
      pointerEvents: 'none',
      color: colors.white,
      backgroundColor: colors.black2,
    },
  });
