import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useLatest } from '@/api/latest';
import { getLooks } from '@/api/looksAPI';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { styleDrawings } from '../lookStyles';
import type { OutfitsFiltersParams } from '../screens';
import { Chip } from './Chips';

/**
 * Chooses the occasions of a list of outfits, and shows how many outfits there are. The list changes with each press.
 */
export default function SubscriptionLooksFilterScreen({ route }: ScreenProps<OutfitsFiltersParams>) {
  const { query, onChoose } = route.params;
  const styles = useStyles(pageStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useTypedNavigation();
  const { lookStyles } = useHandbooksContext();
  const [chosen, setChosen] = useState(route.params.chosen);
  const count = useCount({ ...query, look_style_ids: [...chosen] });
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsFiltersView), []);

  function choose(ids: readonly number[]) {
    setChosen(ids);
    onChoose(ids);
  }
  function close() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitsFiltersClickApply);
    goBack();
  }
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <NavBar title={strings.subscriptionLooksFilter_Title} onBackButtonPress={close}>
        <Touchable onPress={() => choose([])} style={styles.clear}>
          <Text>{strings.search_clearAll}</Text>
        </Touchable>
      </NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {strings.occasion}
        </Text>
        <View style={styles.chips}>
          {lookStyles.map(({ look_style_id: id, title }) => {
            const isSelected = chosen.includes(id);
            return (
              <Chip
                key={id}
                label={title}
                icon={styleDrawings[id]?.icon}
                isSelected={isSelected}
                onPress={() => choose(isSelected ? chosen.filter((one) => one !== id) : [...chosen, id])}
              />
            );
          })}
        </View>
      </ScrollView>
      <LargeButton
        text={
          count === '1'
            ? strings.viewOneOutfit
            : strings.viewCountOfOutfits.replace('%0\u00a0', count && `${count}\u00a0`)
        }
        onPress={close}
        style={styles.button}
      />
    </View>
  );
}

/** The number of outfits as text. Empty while unknown. */
function useCount(query: OutfitsFiltersParams['query']) {
  const question = JSON.stringify(query);
  const [answer, setAnswer] = useState({ question: '', count: '' });
  const request = useLatest();
  useEffect(() => {
    const turn = request.start();
    void getLooks({ ...JSON.parse(question), limit: 0, signal: turn.signal }).then(({ totalCount }) => {
      if (turn.isCurrent()) setAnswer({ question, count: String(totalCount ?? '') });
    });
  }, [question, request]);
  return answer.question === question ? answer.count : '';
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    clear: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.medium },
    content: { padding: spacing.medium },
    title: { ...text.header3.normal, marginBottom: spacing.medium },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.extraSmall },
    button: { marginHorizontal: spacing.medium },
  });
