import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { BlackArrowButton } from '@/ui/controls/BlackArrowButton';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { archetypeById } from '../styleTypeTexts';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';

/** A short description of the user's style type. A press opens the full one, except in a preview. */
export function StyleTypeCard({ isPreview }: { isPreview: boolean }) {
  const styles = useStyles(cardStyles);
  const { navigate } = useTypedNavigation();
  const { archetype_id } = useAccountContext();
  const describe = useLocalizedArchetypeDesc();

  function openDescription() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleTypeDescriptionView);
    navigate(ScreenNames.archetypeDescription);
  }

  return (
    <JitterTouchableOpacity onPress={isPreview ? undefined : openDescription} style={styles.card}>
      <Text role="heading" style={styles.name}>
        {archetypeById(archetype_id)}
      </Text>
      <View style={styles.row}>
        <Text style={styles.text}>{describe(archetype_id)?.summary}</Text>
        {!isPreview && <BlackArrowButton />}
      </View>
    </JitterTouchableOpacity>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.extraSmall,
      padding: spacing.medium,
      marginBottom: spacing.medium,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.grayish,
    },
    name: text.header2.bold,
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    text: { ...text.paragraph1.normal, flex: 1 },
  });
