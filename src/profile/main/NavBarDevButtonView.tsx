import { StyleSheet } from 'react-native';
import { settings } from '@/settings';
import { latePart } from '@/ui/latePart';
import { ModalType, useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';

const DeveloperMenu = latePart(async () => (await import('../developer/DeveloperMenu')).DeveloperMenu);

/** Opens the developer menu, in builds that have one. */
export function NavBarDevButtonView() {
  const { setupModal } = useModal();
  if (!settings.showDevMenu) return null;
  return (
    <Touchable
      onPress={() => setupModal({ modalType: ModalType.default, element: <DeveloperMenu /> })}
      style={styles.button}
    >
      <Text>Dev opts.</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 } });
