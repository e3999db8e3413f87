import { colorTypePictures } from 'assets/images/colorTypePictures';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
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

/** Pictures of the color types, in two columns, of which the user chooses one. */
export default function ChooseColortypeScreen() {
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { color_type_id, gender } = useAccountContext();
  const { colorTypes } = useHandbooksContext();
  const saveProfile = useSaveProfile();
  const [chosen, setChosen] = useState(color_type_id);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.CTChangeManualView), []);

  async function save() {
    if (await saveProfile({ color_type_id: chosen })) navigation.pop();
  }
  function confirm() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTChangeManualFinish);
    navigation.navigate(ScreenNames.confirmation, {
      save: strings.save,
      confirmationText: strings.chooseColortype_confirmationTitle,
      warning: '',
      imageSource: colorTypePictures[gender][chosen ?? 0],
      imageStyle: tilePicture,
      imageSubtitle: colorTypes.find((type) => type.color_type_id === chosen)?.title ?? '',
      markPosition: { top: 4, right: 4 },
      onConfirm: save,
    });
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.chooseColortype_chooseColortypeTitle} />
      <PictureTiles
        tiles={colorTypes.map(({ color_type_id: id, title }) => ({
          id,
          title,
          picture: colorTypePictures[gender][id],
        }))}
        chosen={chosen}
        onChoose={setChosen}
      />
      <KeyboardLargeButton text={strings.save} bottomBar disabled={chosen === color_type_id} onPress={confirm} />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
