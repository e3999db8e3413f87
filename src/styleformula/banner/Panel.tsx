import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { useCustomAsyncStorage } from '@/state/keyValue';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { LargeButton } from '@/ui/LargeButton';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { StyleFormulaBannerCard } from './StyleFormulaBannerCard';
import { useStyleFormulaCards } from './useStyleFormulaCards';

interface Props {
  open: () => void;
  /** Shows a button that says what a press does. */
  hasButton: boolean;
  /** Further buttons, below the parts. They react to their own presses. */
  children?: ReactNode;
}

/** The parts of the user's style formula. A press anywhere on them opens the formula's page. */
export function Panel({ open, hasButton, children }: Props) {
  const { cardsConfig } = useStyleFormulaCards();
  const { press, isUnfolded } = usePress(open);
  const styles = useStyles(panelStyles);
  return (
    <View style={[styles.panel, isUnfolded && styles.unfolded]}>
      <JitterTouchableOpacity onPress={press} style={styles.cards}>
        {cardsConfig.map((card) => (
          <StyleFormulaBannerCard key={card.type} {...card} />
        ))}
        {hasButton && (
          <LargeButton withArrow text={strings.styleFormulaBannerButton} uppercase={false} style={styles.button} />
        )}
      </JitterTouchableOpacity>
      {children}
    </View>
  );
}

/** An older version of the app could store the banner as expanded. Then the first press only resets that. */
function usePress(open: () => void) {
  const [kept, keep] = useCustomAsyncStorage('isStyleFormulaBannerExpanded');
  const navigation = useTypedNavigation();
  const isUnfolded = kept === 'true';

  function press() {
    if (!isUnfolded) return open();
    const fromScreen = getCurrentRoute(navigation)?.name;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.toggleStyleFormulaBanner, { hide: false, fromScreen });
    void keep('false');
  }
  return { press, isUnfolded };
}

const panelStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    panel: { borderRadius: borderRadius.extraSmall, backgroundColor: colors.grayish },
    unfolded: { borderRadius: borderRadius.extraLarge },
    cards: { gap: spacing.mediumPlus, padding: spacing.medium },
    button: { minHeight: 48 },
  });
