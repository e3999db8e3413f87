import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddItemFlow } from '../addItem';
import type { LayoutProps } from './AddItemWithCards';
import { SearchList } from './SearchList';
import { UploadPhotoTooltip } from './UploadPhotoTooltip';

/** The search by words above two cards: the user's photos and the camera. */
export function AddItemsBlock({ search, flow, tooltip, choosePhotos, takePhoto, onSelect }: LayoutProps) {
  const styles = useStyles(blockStyles);
  const { addingItemToCloset } = useExperiments();
  // the new sheet offers photos itself; users who come another way, as from a banner or the style course, need the
  // cards
  const isSearchOnly = addingItemToCloset.value && flow === AddItemFlow.textSearch;
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        {flow !== AddItemFlow.textSearch && <Text style={styles.title}>{strings.searchTitle}</Text>}
        <SearchInput
          value={search.query}
          placeholder={strings.placeholder}
          keyboardType="web-search"
          onChangeText={search.setQuery}
          onSubmitEditing={search.searchQuery}
          onFocus={tooltip.close}
        />
      </View>
      {search.isSearched ? (
        <SearchList results={search.results} onSelect={onSelect} />
      ) : isSearchOnly ? (
        <View style={styles.hint}>
          <Icon name="search" size={48} strokeWidth={1.2} color={styles.icon.color} />
          <Text style={styles.hintTitle}>{strings.tipBanner_byDescription.replace(/\s*:\s*$/, '')}</Text>
          <Text style={styles.hintText}>{strings.tipBanner_desc1}</Text>
        </View>
      ) : (
        <View style={styles.photos}>
          <Text style={styles.title}>{strings.usingPhoto}</Text>
          <View style={styles.cards}>
            <Card icon="gallery" color={styles.gallery.color} text={strings.choosePhoto} onPress={choosePhotos} />
            <Card icon="camera" color={styles.camera.color} text={strings.takeNew} onPress={takePhoto} />
          </View>
          {tooltip.isDue && <UploadPhotoTooltip onClose={tooltip.close} />}
        </View>
      )}
    </View>
  );
}

type CardProps = { icon: IconName; color: string; text: string; onPress: () => void };

function Card({ icon, color, text, onPress }: CardProps) {
  const styles = useStyles(blockStyles);
  const Drawing = icon === 'gallery' ? PhotosIcon : Icon;
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <View style={[styles.circle, { backgroundColor: color }]}>
        <Drawing name={icon} size={28} color={styles.icon.color} />
      </View>
      <Text style={styles.cardText}>{text}</Text>
    </JitterTouchableOpacity>
  );
}

const blockStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    search: { padding: spacing.medium, rowGap: spacing.medium },
    title: { ...text.header4.normal, fontWeight: '600', textAlign: 'center' },
    photos: { paddingHorizontal: spacing.medium, paddingTop: spacing.small, rowGap: spacing.medium },
    cards: { flexDirection: 'row', columnGap: spacing.medium },
    card: {
      ...elevation[2],
      flex: 1,
      alignItems: 'center',
      rowGap: spacing.small,
      paddingVertical: spacing.large,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    circle: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
    gallery: { color: colors.wardrobeGallery },
    camera: { color: colors.wardrobePhoto },
    cardText: { ...text.header4.normal, fontWeight: '500' },
    icon: { color: colors.black2 },
    hint: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.large, rowGap: spacing.small },
    hintTitle: text.header3.bold,
    hintText: { ...text.header4.normal, textAlign: 'center' },
  });
