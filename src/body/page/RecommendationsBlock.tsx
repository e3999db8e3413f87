import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useStyleTips } from './useStyleTips';

/** Links to the articles about the user's figure. */
export function RecommendationsBlock() {
  const { navigate } = useTypedNavigation();
  const tips = useStyleTips();
  const styles = useStyles(blockStyles);
  if (tips.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {strings.exploreStyleTips}
      </Text>
      {tips.map(({ figure_problem_id, title }) => (
        <JitterTouchableOpacity
          key={figure_problem_id}
          onPress={() => navigate('figureRecommendations', { figure_problem_id, title })}
          style={styles.card}
        >
          <Text style={styles.text}>{title}</Text>
          <Icon name="arrow" size={18} />
        </JitterTouchableOpacity>
      ))}
    </View>
  );
}

const blockStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    block: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.extraSmall },
    title: { ...text.display, width: '100%', marginBottom: spacing.ultraSmall },
    card: {
      width: '48.5%',
      minHeight: 88,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.extraSmall,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.brandLight,
    },
    text: { ...text.header4.normal, flex: 1 },
  });
