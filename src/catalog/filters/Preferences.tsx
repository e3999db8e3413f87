import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { usePreferences } from '@/styleformula/usePreferences';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** What the user's profile excludes from the catalog. A press opens the screen that changes it. */
export function Preferences() {
  const styles = useStyles(blockStyles);
  const { navigate } = useTypedNavigation();
  const preferences = usePreferences().filter(({ filter }) => filter !== 'season');
  return (
    <JitterTouchableOpacity onPress={() => navigate(ScreenNames.myPreferences)} style={styles.block}>
      <Text style={styles.heading}>{strings.preferences_title}</Text>
      <View style={styles.line}>
        <Text style={styles.text}>{strings.preferences_text1}</Text>
        <Icon name="profile" size={20} />
        <Text style={styles.text}>{strings.preferences_text2}</Text>
      </View>
      <View style={styles.box}>
        {preferences.map(({ filter, title, text }) => (
          <View key={filter}>
            <Text style={styles.title}>{filter === 'plus_size' ? strings.filtersScreen_catalogtype : title}</Text>
            <Text style={styles.value}>{text || (filter === 'excluded_subcategory_ids' ? '—' : '')}</Text>
          </View>
        ))}
      </View>
    </JitterTouchableOpacity>
  );
}

const blockStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    block: { gap: spacing.small, marginTop: spacing.large },
    heading: text.header3.normal,
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.semiSmall },
    text: text.paragraph1.normal,
    box: {
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray25,
    },
    title: { ...text.paragraph2.uppercase, opacity: 0.5 },
    value: text.paragraph1.bold,
  });
