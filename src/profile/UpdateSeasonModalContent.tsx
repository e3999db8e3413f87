import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { useLatest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SeasonFilter } from './filters/SeasonFilter';
import { useSaveFilter } from './filters/useSaveFilter';

/** Tells the user that outfits now follow the new season, and shows the setting for it. The user confirms. */
export default function UpdateSeasonModalContent() {
  const { season } = useAccountContext().filters;
  const { setModalVisible } = useModal();
  const saveFilter = useSaveFilter();
  const [isSaving, setIsSaving] = useState(false);
  const saves = useLatest();
  const styles = useStyles(cardStyles);
  const { bottom } = useSafeAreaInsets();

  async function confirm() {
    const turn = saves.start();
    setIsSaving(true);
    const isSaved = await saveFilter({ season }, strings.profileFiltersScreen_seasonTitle);
    setIsSaving(false);
    if (!isSaved) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.OutfitSuggestionProfileFiltersSet, { season });
    if (turn.isCurrent()) setModalVisible(false); // the user may have opened another sheet meanwhile
  }

  return (
    <View style={[styles.card, { marginBottom: Math.max(bottom, styles.card.margin) }]}>
      <SeasonFilter inModal currentValue={season} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {strings.updateSeasonModalHeader}
        </Text>
        <Text style={styles.text}>{strings.updateSeasonModalDescription}</Text>
      </View>
      <LargeButton text={strings.gotIt} disabled={isSaving} isLoading={isSaving} onPress={confirm} />
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.semiLarge,
      margin: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    texts: { gap: spacing.extraSmall },
    title: { ...text.display, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
  });
