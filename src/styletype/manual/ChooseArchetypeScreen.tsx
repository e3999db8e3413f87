import { styleTypeTiles } from 'assets/images/styleTypeTiles';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { PictureTiles, tilePicture } from '@/ui/controls/PictureTiles';
import { LargeButton as KeyboardLargeButton } from '@/ui/KeyboardLargeButton';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { archetypeTitle } from '../styleTypeTexts';
import { useStyleTypes } from '../useStyleTypes';

/** Pictures of the style types, of which the user chooses one. Another page asks for a confirmation. */
export default function ChooseArchetypeScreen() {
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { archetype_id, gender } = useAccountContext();
  const { archeTypes } = useStyleTypes();
  const saveProfile = useSaveProfile();
  const [chosen, setChosen] = useState(archetype_id);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.PSChangeManualView), []);

  async function save() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.PSChangeManualAuto);
    if (await saveProfile({ archetype_id: chosen })) navigation.pop();
  }
  const confirm = () =>
    navigation.navigate(ScreenNames.confirmation, {
      save: strings.save,
      confirmationText: strings.confirmationTitle,
      warning: '',
      imageSource: styleTypeTiles[chosen ?? 0],
      imageStyle: tilePicture,
      imageSubtitle: archetypeTitle(chosen),
      markPosition: { top: 4, right: 4 },
      onConfirm: save,
    });

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.chooseArchetypeTitle} />
      <PictureTiles
        tiles={archeTypes
          .filter((type) => type.gender === gender)
          .map(({ archetype_id: id }) => ({ id, title: archetypeTitle(id), picture: styleTypeTiles[id] }))}
        chosen={chosen}
        onChoose={setChosen}
      />
      <KeyboardLargeButton text={strings.save} bottomBar disabled={chosen === archetype_id} onPress={confirm} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
