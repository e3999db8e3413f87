import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openSettings } from '@/device/phoneSettings';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = {
  /** Fills the screen, with a header and a button to the phone's settings. */
  fullScreen?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Replaces the camera if the user hasn't allowed the app to use it. */
export function NoPermissionPlaceholder({ fullScreen = true, style }: Props) {
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const insets = { paddingTop: top, paddingBottom: Math.max(bottom, 16) };
  return (
    <View style={[styles.page, insets, fullScreen && styles.spread, style]}>
      {fullScreen && <NavBar />}
      <View style={styles.middle}>
        <Text style={styles.text}>{strings.noPermissionPlaceholder}</Text>
      </View>
      {fullScreen && <LargeButton text={strings.goToSettings} onPress={openSettings} style={styles.button} />}
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      width: '100%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.white,
    },
    spread: { justifyContent: 'space-between' },
    middle: { height: '70%', justifyContent: 'center', paddingHorizontal: spacing.large },
    text: { ...text.header3.normal, fontWeight: '400', textAlign: 'center' },
    button: { width: '80%' },
  });
