import { useContext, useEffect } from 'react';
import { AccessibilityInfo, StatusBar, StyleSheet, Vibration, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KivIcons } from './KivIcons';
import { Palette } from './Palette';
import { Text } from './Text';
import { fixedTextSize, textSize } from './typography';

type Props = {
  /** Only chooses the background; the text isn't shown. */
  title?: string;
  message?: string;
  isOpen?: boolean;
  vibrate?: boolean;
};

const margin = 10;
const backgrounds: Record<string, string | undefined> = { ALERT: '#FFDADA' };

/** The look of an in-app notification. It hides the status bar while it is open. */
export function KivNotification({ title = 'ALERT', message, isOpen = false, vibrate = true }: Props) {
  const topInset = useContext(SafeAreaInsetsContext)?.top || margin;
  useEffect(() => {
    if (isOpen && vibrate) Vibration.vibrate();
  }, [isOpen, vibrate]);
  useEffect(() => {
    if (isOpen && message) AccessibilityInfo.announceForAccessibility(message);
  }, [isOpen, message]);
  return (
    <View style={[styles.card, { backgroundColor: backgrounds[title], marginTop: topInset }]}>
      {isOpen && <StatusBar hidden animated />}
      <Text style={styles.glyph} aria-hidden>
        {KivIcons.warning}
      </Text>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: margin,
    marginBottom: margin,
    padding: 15,
    borderRadius: 4,
  },
  glyph: {
    fontFamily: 'icomoon',
    ...fixedTextSize(30),
    color: Palette.errorFontColor,
    marginTop: -5,
    paddingRight: 15,
  },
  message: { flex: 1, fontFamily: 'PT Sans', ...textSize(16, 21), color: Palette.errorFontColor },
});
