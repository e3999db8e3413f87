import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CloseButton } from '@/ui/controls/CloseButton';
import { useFindColorType } from '../colorTypes';
import { ModalHeadLine } from '@/ui/controls/ModalHeadLine';
import { withHash } from '../paletteEdits';
import { PaletteTile } from './PaletteTile';
import { tileGrid } from './tiles';

type Props = { selectedColorTypeId: number; setModalVisible: (isVisible: boolean) => void };

/** All colors of a color type, in a sheet of its own over the page that offers the types. */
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
  const styles = useStyles(sheetStyles);
  const { height } = useWindowDimensions();
  const palette = useFindColorType()(selectedColorTypeId)?.color_palette ?? [];
  return (
    <View style={[styles.sheet, { height: height - 80 }]}>
      <ModalHeadLine />
      <NavBar title={strings.colorPalette} hideBackButton style={styles.header}>
        <CloseButton onPress={() => setModalVisible(false)} />
      </NavBar>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View aria-label="colortypePalette" style={styles.grid}>
          {palette.map((color, i) => (
            <PaletteTile key={i} color={withHash(color)} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const sheetStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      paddingTop: spacing.medium,
      borderTopLeftRadius: borderRadius.medium,
      borderTopRightRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    header: { marginBottom: spacing.large },
    grid: { ...tileGrid, paddingBottom: 60 },
  });
