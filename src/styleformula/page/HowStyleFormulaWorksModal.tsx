import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { ModalWrapper } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { type Piece, pieces } from '../pieces';
import { StyleFormulaCardIcon } from '../StyleFormulaCardIcon';

interface Props {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
}

/** A sheet that belongs to the page, so that it replaces no other sheet. */
export function HowStyleFormulaWorksModal({ modalVisible, setModalVisible }: Props) {
  return (
    <ModalWrapper visible={modalVisible} setVisible={setModalVisible} modal={{}}>
      <HowStyleFormulaWorksContent setModalVisible={setModalVisible} />
    </ModalWrapper>
  );
}

export function HowStyleFormulaWorksContent({ setModalVisible }: Pick<Props, 'setModalVisible'>) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles(sheetStyles, bottom);
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {strings.styleFormula}
      </Text>
      <Text style={styles.text}>{strings.styleFormula_subtitle}</Text>
      <View style={styles.pieces}>
        {(Object.keys(pieces) as Piece[]).map((piece) => (
          <View key={piece} style={styles.piece}>
            <StyleFormulaCardIcon icons={[piece]} size={52} />
            <Text style={styles.label}>{strings[piece]}</Text>
          </View>
        ))}
      </View>
      <View style={styles.match}>
        <Icon name="hanger" size={28} />
        <View style={styles.matchTexts}>
          <Text style={styles.matchTitle}>{strings.styleFormula_matchTitle}</Text>
          <Text style={styles.matchText}>{strings.styleFormula_matchDesc}</Text>
        </View>
      </View>
      <LargeButton text={strings.gotIt} onPress={() => setModalVisible(false)} />
    </View>
  );
}

const sheetStyles = ({ colors, text, spacing, borderRadius }: Theme, bottom: number) =>
  StyleSheet.create({
    sheet: {
      gap: spacing.medium,
      padding: spacing.large,
      paddingBottom: bottom + spacing.large,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    title: { ...text.display, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    pieces: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: spacing.extraSmall },
    piece: { alignItems: 'center', gap: spacing.extraSmall },
    label: text.paragraph1.bold,
    match: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    matchTexts: { flex: 1, gap: spacing.ultraSmall },
    matchTitle: text.header4.normal,
    matchText: text.paragraph1.normal,
  });
