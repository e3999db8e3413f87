import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { StyleFormulaOutfits } from '@/looks/StyleFormulaOutfits';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { CardsList } from './CardsList';
import { PersonalStyleInformer } from './PersonalStyleInformer';
import { texts } from './texts';
import { useCountUse } from './useCountUse';

/** The results of the user's analyses, outfits for today, and how complete the style profile is. */
export default function MyStyleResultsScreen() {
  const styles = useStyles(pageStyles);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.styleResults_virtualFittingRoom} />
      <PageScroll contentContainerStyle={styles.content}>
        <CardsList />
        <StyleFormulaOutfits headerText={texts.outfits} onOpenAll={useCountUse()} />
        <PersonalStyleInformer />
      </PageScroll>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, padding: spacing.medium, paddingBottom: spacing.semiLarge },
  });
