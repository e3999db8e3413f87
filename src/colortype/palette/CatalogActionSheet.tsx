import { useEffect, useEffectEvent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBack } from '@/device/back';
import { strings } from '@/i18n/strings';
import { TransparentButton } from '@/ui/buttons';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  /** "Shop these colors" by default. */
  firstOptionText?: string;
  onFirstOptionPress?: () => void;
  /** "Explore looks" by default. */
  secondOptionText?: string;
  onSecondOptionPress?: () => void;
}

/** A menu of what users can do with their colors, above a darkened page. Every choice closes it. */
export function CatalogActionSheet({ visible, setVisible, ...options }: Props) {
  const styles = useStyles(sheetStyles);
  const { bottom } = useSafeAreaInsets();
  const close = () => setVisible(false);
  const closeByBack = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => (visible ? onBack(() => closeByBack()) : undefined), [visible]);
  const closeAfter = (action?: () => void) => () => {
    action?.();
    close();
  };
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={close}>
      <View style={styles.page}>
        <Touchable aria-label={strings.close} activeOpacity={1} onPress={close} style={styles.free} />
        <View style={[styles.panel, { paddingBottom: bottom + styles.panel.padding }]}>
          <TransparentButton
            text={options.firstOptionText ?? strings.shopCatalog}
            onPress={closeAfter(options.onFirstOptionPress)}
          />
          <TransparentButton
            text={options.secondOptionText ?? strings.exploreLooks}
            onPress={closeAfter(options.onSecondOptionPress)}
          />
          <TransparentButton text={strings.cancel} textStyles={styles.cancel} onPress={close} />
        </View>
      </View>
    </Modal>
  );
}

const sheetStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    free: { flex: 1 },
    panel: { alignItems: 'center', gap: spacing.large, padding: spacing.large, backgroundColor: colors.white },
    cancel: { color: colors.gray2 },
  });
