import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import type { BodyMeasurements } from '@/api/account';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { shownLength } from './lengths';
import { useSaveOnLeaving } from './useSaveOnLeaving';

/** All measurements of the user. Changes are saved by the button, or when the user leaves. */
export default function BodyMeasurementsScreen({ route }: ScreenProps<BodyParams['bodyMeasurementsScreen']>) {
  const { fromScreen, buttonText = strings.update } = route.params ?? {};
  const { navigate, goBack, isFocused } = useTypedNavigation();
  const { body_measurements } = useAccountContext();
  const { bodyMeasurements } = useHandbooksContext();
  const [changes, setChanges] = useState<BodyMeasurements>({});
  const saved = useRef(changes);
  const [isSaving, setIsSaving] = useState(false);
  const saveProfile = useSaveProfile();
  const styles = useStyles(pageStyles);
  const measurements = { ...body_measurements, ...changes };

  useEffect(
    () => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyAnalysisMeasurementView, { fromScreen }),
    [fromScreen],
  );

  async function save() {
    setIsSaving(true);
    const isSaved = await saveProfile({ body_measurements: measurements });
    setIsSaving(false);
    if (!isSaved) return;
    saved.current = changes;
    if (isFocused()) goBack(); // the user may have opened a measurement meanwhile: don't close that
  }
  useSaveOnLeaving(() => (saved.current === changes ? {} : changes));

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.bodyMeasurements} />
      <ScrollView contentContainerStyle={styles.list}>
        {bodyMeasurements.map(({ resource_name, title }) => (
          <BodyMeasurementsListItem
            key={resource_name}
            title={title}
            cm={measurements[resource_name]}
            onPress={() =>
              navigate('editBodyMeasurementScreen', {
                resource_name,
                fromScreen,
                measurement: measurements[resource_name],
                setMeasurements: (change) => setChanges((all) => ({ ...all, ...change })),
              })
            }
          />
        ))}
      </ScrollView>
      <LargeButton text={buttonText} disabled={isSaving} isLoading={isSaving} onPress={save} style={styles.button} />
    </SafeAreaView>
  );
}

function BodyMeasurementsListItem({ title, cm, onPress }: { title: string; cm?: number; onPress: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles(pageStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(cm) && <Text style={styles.value}>{shownLength(cm)}</Text>}
      </View>
      <Icon name={cm ? 'edit' : 'plus'} size={20} color={cm ? colors.gray2 : colors.black} />
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { paddingHorizontal: spacing.medium },
    row: {
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      borderBottomWidth: 1,
      borderColor: colors.gray1,
    },
    texts: { flex: 1, gap: spacing.ultraSmall },
    title: text.header4.normal,
    value: { ...text.paragraph1.normal, color: colors.gray2 },
    button: { margin: spacing.medium },
  });
