import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { EnterBodyMeasurementSlide } from './EnterBodyMeasurementSlide';

/**
 * Changes one measurement. With `setMeasurements`, the list that opened the screen saves it; otherwise it is saved
 * here.
 */
export default function EditBodyMeasurementScreen({ route }: ScreenProps<BodyParams['editBodyMeasurementScreen']>) {
  const { resource_name, fromScreen, measurement, setMeasurements } = route.params;
  const { goBack } = useTypedNavigation();
  const { body_measurements } = useAccountContext();
  const { bodyMeasurements } = useHandbooksContext();
  const [isSaving, setIsSaving] = useState(false);
  const saveProfile = useSaveProfile();
  const styles = useStyles(pageStyles);

  useEffect(
    () => KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyMeasurementItemView + resource_name),
    [resource_name, fromScreen],
  );

  async function finish(cm: number | null) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.bodyMeasurementItemNext + resource_name);
    if (setMeasurements) setMeasurements({ [resource_name]: cm ?? 0 });
    else if (cm !== null && !(await save(cm))) return;
    goBack();
  }
  async function save(cm: number) {
    setIsSaving(true);
    const isSaved = await saveProfile({ body_measurements: { [resource_name]: cm } });
    setIsSaving(false);
    return isSaved;
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={bodyMeasurements.find((one) => one.resource_name === resource_name)?.title} />
      <EnterBodyMeasurementSlide
        isCurrentSlide
        resourceName={resource_name}
        initialValue={measurement || body_measurements[resource_name]}
        buttonText={strings.save}
        isSaving={isSaving}
        onDone={finish}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
