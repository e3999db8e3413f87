import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { usePreferences } from '../usePreferences';
import { ConfigurationCard } from './ConfigurationCard';

/** The user's preferences for outfits and the catalog. Each row opens the screen where it can be changed. */
export function Configurations({ onLayout }: { onLayout: (event: LayoutChangeEvent) => void }) {
  const { navigate } = useTypedNavigation();
  const preferences = usePreferences();
  const styles = useStyles(listStyles);
  return (
    <View testID="preferences" onLayout={onLayout} style={styles.list}>
      <Text role="heading" style={styles.title}>
        {strings.chatIntro_title_4.trim()}
      </Text>
      {preferences.map(({ filter, ...row }) => (
        <ConfigurationCard
          key={filter}
          {...row}
          onPress={() => navigate(ScreenNames.profileFilter, { filter, analyticsEvent: filter })}
        />
      ))}
    </View>
  );
}

const listStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    list: { gap: spacing.extraSmall },
    title: { ...text.display, marginBottom: spacing.ultraSmall },
  });
