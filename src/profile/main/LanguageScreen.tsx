import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { restartApp } from '@/device/restart';
import { t, translator } from '@/i18n/translator';
import { changeLanguage } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { storeData } from '@/state/keyValue';
import { Checkmark } from '@/ui/controls/Checkmark';
import { NavBar } from '@/ui/NavBar';
import { Body } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

const languages = [
  { lang: 'en-US', text: 'English' },
  { lang: 'es', text: 'Español' },
];

/** Sets the language of the app's second text system. That takes a restart, which follows at once. */
export default function LanguageScreen() {
  const [language, setLanguage] = useState(translator.language);
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);

  async function choose(lang: string) {
    setLanguage(lang);
    dispatch(changeLanguage(lang));
    await storeData('appLanguage', lang);
    restartApp();
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={t('app.profile.settings.language')} />
      <View role="radiogroup" style={styles.list}>
        {languages.map(({ lang, text }) => (
          <JitterTouchableOpacity
            key={lang}
            role="radio"
            aria-checked={lang === language}
            onPress={() => void choose(lang)}
            style={styles.row}
          >
            <Body>{text}</Body>
            {lang === language && <Checkmark color={colors.black} />}
          </JitterTouchableOpacity>
        ))}
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    list: { paddingHorizontal: spacing.medium },
    row: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderColor: colors.gray1,
    },
  });
