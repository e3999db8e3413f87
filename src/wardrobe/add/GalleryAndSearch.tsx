import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { LayoutProps } from './AddItemWithCards';
import { GalleryList } from './GalleryList';
import { SearchList } from './SearchList';
import { TabBar } from './TabBar';
import { UploadPhotoTooltip } from './UploadPhotoTooltip';

/** Two tabs: the user's photos and the search by words. Both keep their state while the other one shows. */
export function GalleryAndSearch({ search, tooltip, addPhotos, takePhoto, onSelect }: LayoutProps) {
  const styles = useStyles(tabStyles);
  const [tab, setTab] = useState<'photos' | 'search'>('photos');
  const [selected, setSelected] = useState<string[]>([]);
  const toggle = (photo: string) =>
    setSelected((now) => (now.includes(photo) ? now.filter((one) => one !== photo) : [...now, photo]));

  return (
    <View style={styles.page}>
      <TabBar
        tabs={{ photos: strings.galleryAndSearch_photos, search: strings.galleryAndSearch_googleSearch }}
        selected={tab}
        onSelect={setTab}
      />
      <View style={[styles.page, tab !== 'photos' && styles.hidden]}>
        {tooltip.isDue && <UploadPhotoTooltip hidePointer hideTitle onClose={tooltip.close} style={styles.tooltip} />}
        <GalleryList selected={selected} onImageSelect={toggle} onTakePhoto={takePhoto} />
        <LargeButton
          text={strings.galleryAndSearch_button}
          disabled={selected.length === 0}
          onPress={() => addPhotos(selected, () => setSelected([]))}
          style={styles.button}
        />
      </View>
      <View style={[styles.page, tab !== 'search' && styles.hidden]}>
        <View style={styles.search}>
          <Text style={styles.title}>{strings.galleryAndSearch_searchTitle}</Text>
          <SearchInput
            value={search.query}
            placeholder={strings.galleryAndSearch_placeholder}
            keyboardType="web-search"
            onChangeText={search.setQuery}
            onSubmitEditing={search.searchQuery}
            onFocus={tooltip.close}
          />
        </View>
        {search.isSearched && <SearchList results={search.results} onSelect={onSelect} />}
      </View>
    </View>
  );
}

const tabStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    hidden: { display: 'none' },
    tooltip: { margin: spacing.medium, marginBottom: 0 },
    button: { margin: spacing.medium, marginBottom: 0 },
    search: { padding: spacing.medium, rowGap: spacing.medium },
    title: { ...text.header4.normal, fontWeight: '600', textAlign: 'center' },
  });
