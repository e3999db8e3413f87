import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { briefPalette, useFindColorType } from '../colorTypes';
import { ColorTypeSelectCard } from './ColorTypeSelectCard';

/** Compares the user's color type with another one. The user chooses either. */
export default function ColorTypeSelectResult({ route }: ScreenProps<{ selectedColorTypeId: number }>) {
  const { selectedColorTypeId } = route.params;
  const { color_type_id } = useAccountContext();
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const saveProfile = useSaveProfile();
  const entryOf = useListedColorType();
  const [chosen, setChosen] = useState(selectedColorTypeId);
  useEffect(
    () => KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManuallyChooseColortype),
    [],
  );

  const current = entryOf(color_type_id);
  const selected = entryOf(selectedColorTypeId);
  if (!current || !selected) return null;

  function choose(id: number) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManuallyChooseHisColortype);
    setChosen(id);
  }
  async function save() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.mainElevateProfileColorAnalysisManuallyFinalSave);
    if (await saveProfile({ color_type_id: chosen })) navigation.popToTop();
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.results} hideBackButton />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.title}>
          <Icon name="palette" />
          <Text>{strings.colorTypeSelectResult_title}</Text>
        </View>
        <ColorTypeSelectCard
          {...current}
          title={strings.colorTypeSelectResult_card1Header}
          text1={strings.colorTypeSelectResult_card1Text}
          isSelected={chosen === current.id}
          setIsSelected={() => choose(current.id)}
        />
        <ColorTypeSelectCard
          {...selected}
          title={strings.colorTypeSelectResult_card2Header}
          text1={strings.colorTypeSelectResult_card2Text}
          isSelected={chosen === selected.id}
          setIsSelected={() => choose(selected.id)}
        />
      </ScrollView>
      <FadingFooter>
        <LargeButton text={strings.save} onPress={save} />
      </FadingFooter>
    </SafeAreaView>
  );
}

/** Returns a function that finds the name, picture and colors of a color type. */
function useListedColorType() {
  const listed = Object.entries(useHandbooksContext().staticResources.color_types.female);
  const findColorType = useFindColorType();
  return (id: number | null) => {
    const entry = listed.find(([, { color_type_id }]) => color_type_id === id);
    if (!entry) return undefined;
    const [englishName, { color_type_id, icons }] = entry;
    const colorType = findColorType(id);
    const name = colorType?.title ?? englishName;
    return { id: color_type_id, name, picture: icons[0]?.uri, palette: briefPalette(colorType) };
  };
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { padding: spacing.medium, paddingBottom: fadingFooterHeight },
    title: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.medium },
  });
