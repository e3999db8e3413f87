import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { PictureTiles } from '@/ui/controls/PictureTiles';
import { LargeButton } from '@/ui/LargeButton';
import { ModalType, ModalWrapper } from '@/ui/ModalProvider';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useStyleTypes } from '../useStyleTypes';
import { StyleTypeDescriptionModalContent } from './StyleTypeDescriptionModalContent';

/**
 * Pictures of the style types, each with a sheet that describes it. The chosen type is then compared with the user's
 * own.
 */
export default function StyleTypeChooseManualScreen() {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const { archetype_id, gender } = useAccountContext();
  const { archeTypes, picturesOf } = useStyleTypes();
  const [chosen, setChosen] = useState(archetype_id);
  const [isDescribed, setIsDescribed] = useState(false);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileChooseStyleTypeManuallyView), []);

  function choose(id: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileChooseStyleTypeManually, { params: id });
    setChosen(id);
    setIsDescribed(true);
  }
  function compare() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileChooseStyleTypeManuallySave);
    navigate(ScreenNames.styleTypeSelectResult, { detectedArchetypeId: chosen! });
  }

  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.navbar} style={styles.header} />
      <PictureTiles
        tiles={archeTypes
          .filter((type) => type.gender === gender)
          .map(({ archetype_id: id, title }) => ({ id, title, picture: { uri: picturesOf(id)[0] } }))}
        chosen={chosen}
        onChoose={choose}
      />
      <LargeButton text={strings.save} disabled={chosen === archetype_id} onPress={compare} style={styles.button} />
      <ModalWrapper
        visible={isDescribed}
        setVisible={setIsDescribed}
        modal={{ modalType: ModalType.styleTypeDescription }}
      >
        <StyleTypeDescriptionModalContent archetypeId={chosen} onClose={() => setIsDescribed(false)} />
      </ModalWrapper>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    header: { marginBottom: spacing.small },
    button: { margin: spacing.medium },
  });
