import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Icon } from '@/ui/icons/Icon';
import { JitterTouchableOpacity } from '@/ui/Touchable';

/** The gear in the header. It opens the settings where they have a screen of their own. */
export function SettingsButton() {
  const { navigate } = useTypedNavigation();
  return (
    <JitterTouchableOpacity
      aria-label={strings.settings}
      onPress={() => navigate(ScreenNames.profileSettings)}
      style={styles.area}
    >
      <Icon name="settings" />
    </JitterTouchableOpacity>
  );
}

const styles = StyleSheet.create({ area: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' } });
