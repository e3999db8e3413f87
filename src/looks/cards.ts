import type { ViewStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** The shadow of an outfit's white card. */
export const cardShadow = ({ colors }: Theme) => ({
  shadowColor: colors.gray1,
  shadowOpacity: 1,
  shadowRadius: 6,
  shadowOffset: { width: 2, height: 2 },
  elevation: 4,
});

/** An outfit's card over the full width of the page, with the picture and the heart on it. */
export const wideCard = (theme: Theme) => {
  const { colors, spacing, borderRadius } = theme;
  const card: ViewStyle = {
    ...cardShadow(theme),
    marginHorizontal: spacing.medium,
    marginBottom: spacing.medium,
    padding: spacing.medium,
    borderRadius: borderRadius.medium,
    backgroundColor: colors.white,
  };
  const picture: ViewStyle = { aspectRatio: 1, borderRadius: borderRadius.small, overflow: 'hidden' };
  const heart: ViewStyle = { position: 'absolute', top: spacing.extraSmall, right: spacing.extraSmall };
  return { card, picture, heart };
};
