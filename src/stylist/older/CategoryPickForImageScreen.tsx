import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { sortOrdering } from '@/general/lists';
import { createLocalizaedString } from '@/i18n/localized';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { FilterOption } from '@/ui/controls/FilterOption';
import { LargeButton } from '@/ui/LargeButton';
import { Loader } from '@/ui/Loader';
import { NavBar } from '@/ui/NavBar';
import { ToastContent } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { LoadingSpinnerWithText } from '../photo/LoadingSpinnerWithText';
import type { CategoryPickParams } from '../screens';

const texts = createLocalizaedString({
  en_US: { noMatching: 'Matching doesn’t apply' },
  es_419: async () => ({ noMatching: 'sin match' }),
  fr_FR: async () => ({ noMatching: 'sans match' }),
  it_IT: async () => ({ noMatching: 'senza match' }),
  de_DE: async () => ({ noMatching: 'ohne Match' }),
});

const toastMs = 5000;

/** Asks what a photo shows, and waits until a garment has been made from it. */
export default function CategoryPickForImageScreen({ route }: ScreenProps<CategoryPickParams>) {
  const { handlePick } = route.params;
  const styles = useStyles(pageStyles);
  const { MLCategoryGroups } = useHandbooksContext();
  const { showToastWithComponent } = useToastContext();
  const { goBack, isFocused } = useTypedNavigation();
  const [chosen, setChosen] = useState<number>();
  const [isSending, setIsSending] = useState(false);

  function send(category: number) {
    setIsSending(true);
    handlePick(category, (problem) => {
      setIsSending(false);
      if (!problem || !isFocused()) return;
      goBack();
      const toastKey = `dezovur_detecotr_toast-${Math.random()}`;
      showToastWithComponent({ component: <ToastContent message={problem} />, time: toastMs, toastKey });
    });
  }
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.categoryPick_whatIsIt} />
      {isSending ? (
        <LoadingSpinnerWithText text={strings.categoryPick_loading} />
      ) : MLCategoryGroups.length === 0 ? (
        <Loader size="large" style={styles.rest} />
      ) : (
        <ScrollView contentContainerStyle={styles.rows}>
          {sortOrdering([...MLCategoryGroups]).map(({ ml_category_group_id: id, title_singular, disabled }) => (
            <FilterOption
              key={id}
              role="radio"
              title={disabled ? `${title_singular} (${texts.noMatching})` : title_singular}
              active={id === chosen}
              onPress={disabled ? undefined : () => setChosen(id === chosen ? undefined : id)}
              style={disabled && styles.off}
            />
          ))}
        </ScrollView>
      )}
      <LargeButton
        text={chosen === undefined ? strings.categoryPick_chooseFirst : strings.categoryPick_continue}
        disabled={chosen === undefined || isSending}
        onPress={() => chosen !== undefined && send(chosen)}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    rest: { flex: 1 },
    rows: { paddingHorizontal: spacing.medium },
    off: { opacity: 0.5 },
    button: { margin: spacing.medium },
  });
