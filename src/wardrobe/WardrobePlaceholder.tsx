import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const explanations = {
  myItems: 'Add items here so that your\nAI Stylist can select pieces from\nMy Wardrobe that match',
  myShots:
    "All pictures of items you've shared in the\napp will be stored here. They will be\nwaiting for you to decide whether to add\nthem to your wardrobe or delete forever.",
  myOutfits:
    'Your AI Stylist will organize your existing\nwardrobe. The more items you add that you\nalready own, the more outfit suggestions you’ll\nget based on these items',
};
const drawings = { myItems: 'hanger', myShots: 'gallery', myOutfits: 'wardrobe' } as const;

/** What a part of the closet shows while it is empty. */
export function WardrobePlaceholder({
  type,
  style,
}: {
  type: keyof typeof explanations;
  style?: StyleProp<ViewStyle>;
}) {
  const styles = useStyles(placeholderStyles);
  return (
    <View style={[styles.closet, style]}>
      <Icon name={drawings[type]} size={44} />
      <Text style={styles.text}>{explanations[type]}</Text>
    </View>
  );
}

const placeholderStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    text: { ...text.paragraph1.normal, textAlign: 'center' },
    closet: {
      minHeight: 187,
      marginHorizontal: spacing.medium,
      padding: spacing.medium,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 20,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
  });
