import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { ModalHeadLine } from '@/ui/controls/ModalHeadLine';
import { LargeButton } from '@/ui/LargeButton';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { modalVisible: boolean; setModalVisible: (isVisible: boolean) => void };

/** Explains what the app does with the mailbox, and what it doesn't. */
export function EmailParseInfoModal({ modalVisible, setModalVisible }: Props) {
  const styles = useStyles(sheetStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalWrapper
      visible={modalVisible}
      setVisible={setModalVisible}
      modal={{ modalType: ModalType.emailParseInfoModal }}
    >
      <View style={[styles.sheet, { paddingBottom: bottom + styles.sheet.padding }]}>
        <ModalHeadLine />
        <Text role="heading" style={styles.title}>
          {strings.emailParseModalTitle}
        </Text>
        <Text style={styles.text}>{strings.emailParseModalDesc}</Text>
        <LargeButton text={strings.gotIt} onPress={() => setModalVisible(false)} />
      </View>
    </ModalWrapper>
  );
}

const sheetStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      padding: spacing.medium,
      paddingTop: 0,
      rowGap: spacing.medium,
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    title: { ...text.header2.bold, marginTop: spacing.large },
    text: { ...text.header4.normal, fontWeight: '400' },
  });
