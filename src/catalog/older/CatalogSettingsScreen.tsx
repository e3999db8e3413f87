import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { storeData } from '@/state/keyValue';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseModalButton } from '@/ui/CloseModalButton';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { toggled } from '../filters/checking';
import { useFilterAndControl } from '../filters/useFilterAndControl';
import type { CatalogParams } from '../screens';
import { useMainFiltersControlsContext } from '../useMainFiltersControlsContext';

const tiers = ['$', '$$', '$$$', '$$$$'];

/** Sets the catalog up at the first visit: size, prices and age. */
export default function CatalogSettingsScreen({ route }: ScreenProps<CatalogParams['catalogSettings']>) {
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const { ageGroups } = useHandbooksContext();
  const { allControls, setAllControls } = useMainFiltersControlsContext();
  const { plusSizeControl, priceRangeControl, ageControl } = allControls;
  const { setAllFiltersToControls, setAllControlsToFilters } = useFilterAndControl();
  const { filters } = useAccountContext();
  const start = useEffectEvent(() => {
    setAllFiltersToControls();
    setAllControls({ plusSizeControl: Boolean(filters.plus_size) });
  });
  useEffect(() => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalog_onboarding_view);
    start();
  }, []);

  function finish() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.catalog_onboarding_click_finish);
    setAllControlsToFilters();
    void storeData('passedCatalogConfiguration', 'true');
    goBack();
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.catalogSettingsTitle} hideBackButton>
        {!route.params?.hideCloseButton && <CloseModalButton onPress={goBack} />}
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{strings.catalogSettings_youCanChangeIt}</Text>
        <Choices title={strings.filtersSection_catalogType}>
          {[strings.catalogTypeUsual, strings.catalogTypePlusSize].map((text, i) => (
            <Choice
              key={text}
              text={text}
              isChosen={plusSizeControl === Boolean(i)}
              onPress={() => setAllControls({ plusSizeControl: Boolean(i) })}
            />
          ))}
        </Choices>
        <Choices title={strings.filtersSection_priceTier}>
          {tiers.map((text, tier) => (
            <Choice
              key={text}
              text={text}
              isChosen={priceRangeControl.has(tier)}
              onPress={() => setAllControls({ priceRangeControl: toggled(priceRangeControl, tier) })}
            />
          ))}
        </Choices>
        <Choices title={strings.filtersSection_age}>
          {ageGroups.map(([age, name]) => (
            <Choice
              key={age}
              text={name}
              isChosen={age === ageControl}
              onPress={() => setAllControls({ ageControl: age === ageControl ? null : age })}
            />
          ))}
        </Choices>
      </ScrollView>
      <LargeButton
        text={strings.next}
        disabled={priceRangeControl.size === 0 || !ageControl}
        onPress={finish}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

function Choices({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.choices}>{children}</View>
    </View>
  );
}

function Choice({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) {
  const styles = useStyles(pageStyles);
  return (
    <Touchable aria-pressed={isChosen} onPress={onPress} style={[styles.choice, isChosen && styles.chosen]}>
      <Text style={[styles.label, isChosen && styles.chosenLabel]}>{text}</Text>
    </Touchable>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { flexGrow: 1, justifyContent: 'space-evenly', gap: spacing.large, padding: spacing.mediumPlus },
    text: { ...text.paragraph1.normal, textAlign: 'center' },
    section: { gap: spacing.small },
    title: text.header3.normal,
    choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.extraSmall },
    choice: {
      minWidth: 66,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.gray1,
    },
    chosen: { backgroundColor: colors.black2 },
    label: text.paragraph1.bold,
    chosenLabel: { color: colors.white },
    button: { width: '90%', alignSelf: 'center', marginVertical: spacing.medium },
  });
