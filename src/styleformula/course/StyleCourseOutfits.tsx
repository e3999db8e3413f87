import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LooksFlatList } from '@/looks/LooksFlatList';
import { useFetchLooks } from '@/looks/useFetchLooks';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { LooksFilters } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const { courseStyleTypeConfirmView, courseStyleTypeConfirmDone } = AnalyticsEventsEnum;
const answer = (value: 'yes' | 'no') => KivAnalytics.sendEvent(courseStyleTypeConfirmDone, { value });

/** Shows outfits in the user's style. Users who like them keep their style type, others can choose another one. */
export default function StyleCourseOutfits() {
  const { navigate, replace } = useTypedNavigation();
  const list = useFetchLooks({ limit: 5, look_filter: LooksFilters.ALL });
  const styles = useStyles(pageStyles);
  useFocusEffect(useCallback(() => KivAnalytics.sendEvent(courseStyleTypeConfirmView), []));

  function keep() {
    answer('yes');
    replace(ScreenNames.archetypeResult, { preview: true });
  }
  function choose() {
    answer('no');
    const fromScreen = ScreenNames.styleCourseOutfits;
    navigate(ScreenNames.selectStyleType, { cb: () => void list.fetchLooks(), fromScreen });
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.styleCourseOutfits_navbar} />
      <View style={styles.list}>
        <LooksFlatList
          isLight
          interactable={false}
          hideSectionHeader
          list={{ ...list, fetchAdditionalLooks: async () => {} }}
          header={<Text style={styles.text}>{strings.styleCourseOutfits_title}</Text>}
        />
      </View>
      <View style={styles.buttons}>
        <LargeButton withArrow text={strings.styleCourseOutfits_button1} textWeight="600" onPress={keep} />
        <LargeButton secondary text={strings.styleCourseOutfits_button2} textWeight="600" onPress={choose} />
      </View>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { flex: 1 },
    text: { ...text.header4.normal, fontWeight: '400', margin: spacing.medium },
    buttons: { gap: spacing.extraSmall, padding: spacing.medium },
  });
