import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserClothingItem } from '@/api/records';
import { TransparentButton } from '@/ui/buttons';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SelectType } from '../addItem';
import { texts } from '../parts/texts';
import { DetectedClothesBlock } from './DetectedClothesBlock';
import { LostPhotos, NotDetectedClothes } from './UnreadPhotos';
import { isFound, type Photo } from './useDetection';

type Props = {
  photos: Photo[];
  selectType: SelectType;
  buttonText: string;
  onRetry: () => void;
  /** Called with the ids of the chosen garments. The button is busy until it resolves. */
  onAcceptPress: (selected: ReadonlySet<number>) => Promise<void>;
};

/** The garments found on the photos, to choose from. */
export function DetectionContent({ photos, selectType, buttonText, onRetry, onAcceptPress }: Props) {
  const styles = useStyles(contentStyles);
  const [selected, setSelected] = useState<ReadonlySet<number>>(new Set());
  const [isAccepting, setIsAccepting] = useState(false);
  const found = photos.filter(isFound);
  const ids = found.flatMap(({ result }) => result.items.map(({ image_id }) => image_id));
  const canSelectAll = selectType === SelectType.select && ids.length > 1 && selected.size < ids.length;

  function toggle({ image_id }: UserClothingItem) {
    if (selectType === SelectType.radio) return setSelected(new Set([image_id]));
    setSelected((now) => {
      const next = new Set(now);
      if (!next.delete(image_id)) next.add(image_id);
      return next;
    });
  }
  async function accept() {
    setIsAccepting(true);
    await onAcceptPress(selected);
    setIsAccepting(false);
  }

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {found.map(({ result, number }) => (
          <DetectedClothesBlock
            key={number}
            data={result}
            index={number}
            selectType={selectType}
            selected={selected}
            setSelected={toggle}
          />
        ))}
        <NotDetectedClothes items={photos.filter(({ result }) => result?.state === 'empty')} />
        <LostPhotos photos={photos.filter(({ result }) => !result || result.state === 'failed')} onRetry={onRetry} />
      </ScrollView>
      <View style={styles.footer}>
        {canSelectAll && (
          <TransparentButton
            text={texts.selectAll}
            textStyles={styles.selectAll}
            onPress={() => setSelected(new Set(ids))}
          />
        )}
        <LargeButton
          text={buttonText}
          disabled={selected.size === 0 || isAccepting}
          isLoading={isAccepting}
          onPress={accept}
        />
      </View>
    </>
  );
}

const contentStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingVertical: spacing.medium },
    footer: { paddingHorizontal: spacing.medium, paddingTop: spacing.small, rowGap: spacing.small },
    selectAll: { ...text.header4.normal, fontWeight: '600', textTransform: 'none', color: colors.primary },
  });
