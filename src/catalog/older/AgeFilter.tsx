import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ListItem } from '@/ui/controls/ListItem';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useMainFiltersControlsContext } from '../useMainFiltersControlsContext';

/** Chooses the age that the catalog shows clothes for. It takes effect once the filters are applied. */
export default function AgeFilter() {
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { ageGroups } = useHandbooksContext();
  const { allControls, setAllControls } = useMainFiltersControlsContext();
  function apply() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogFiltersMystyleAge);
    goBack();
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.ageFilter_title} />
      {ageGroups.map(([age, name]) => (
        <ListItem
          key={age}
          text={name}
          checkable
          checked={age === allControls.ageControl}
          onCheckedChanged={(isChecked) => setAllControls({ ageControl: isChecked ? age : null })}
        />
      ))}
      <View style={styles.room} />
      <LargeButton text={strings.apply} onPress={apply} style={styles.button} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    room: { flex: 1 },
    button: { margin: spacing.medium },
  });
