import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { TallSheet } from '@/ui/controls/TallSheet';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { useFindColorType } from '../colorTypes';
import { withHash } from '../paletteEdits';
import { PaletteTile } from './PaletteTile';
import { tileGrid } from './tiles';

type Props = { selectedColorTypeId: number; setModalVisible: (isVisible: boolean) => void };

/** All colors of a color type, in a sheet above the page that offers the types. */
export function ColorPaletteModal({ modalVisible, ...content }: Props & { modalVisible: boolean }) {
  return (
    <ModalWrapper
      visible={modalVisible}
      setVisible={content.setModalVisible}
      modal={{ modalType: ModalType.colorPalette }}
    >
      <ColorPaletteModalContent {...content} />
    </ModalWrapper>
  );
}

export function ColorPaletteModalContent({ selectedColorTypeId, setModalVisible }: Props) {
  const palette = useFindColorType()(selectedColorTypeId)?.color_palette ?? [];
  return (
    <TallSheet title={strings.colorPalette} onClose={() => setModalVisible(false)}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View aria-label="colortypePalette" style={styles.grid}>
          {palette.map((color, i) => (
            <PaletteTile key={i} color={withHash(color)} />
          ))}
        </View>
      </ScrollView>
    </TallSheet>
  );
}

const styles = StyleSheet.create({ grid: { ...tileGrid, paddingTop: 24, paddingBottom: 60 } });
