import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Checkmark as CheckmarkBadge } from './CheckmarkBadge';
import { ForwardArrow } from './ForwardArrow';
import { Icon } from './icons/Icon';
import { useTheme } from './UserThemeProvider';

/** The icons of a large button. It shows one: the caller's own, else the first of these whose flag is set. */
export interface ButtonIcons {
  CustomIcon?: ReactNode;
  withArrow?: boolean;
  arrowColor?: string;
  withCheckmark?: boolean;
  withPlus?: boolean;
  withChevron?: boolean;
  withReload?: boolean;
  withReloadWhite?: boolean;
}

export function ButtonIcon({ secondary, ...icons }: ButtonIcons & { secondary: boolean }) {
  const { colors, spacing } = useTheme();
  const color = secondary ? colors.black2 : colors.white;
  if (icons.CustomIcon) return <View style={{ marginHorizontal: spacing.semiSmall }}>{icons.CustomIcon}</View>;
  if (icons.withArrow) {
    return <ForwardArrow bold color={icons.arrowColor ?? color} style={{ marginLeft: spacing.extraSmall }} />;
  }
  if (icons.withCheckmark) {
    return <CheckmarkBadge active style={{ position: 'relative', top: 0, right: 0, marginLeft: spacing.extraSmall }} />;
  }
  if (icons.withPlus) return <Icon name="plus" size={22} color={color} style={{ marginLeft: 6 }} />;
  if (icons.withChevron) return <Icon name="forward" size={20} color={color} style={{ marginLeft: 4 }} />;
  if (icons.withReload || icons.withReloadWhite) {
    const reloadColor = icons.withReload ? colors.black : colors.white;
    return <Icon name="reload" size={20} color={reloadColor} style={{ marginBottom: 2, marginRight: 10 }} />;
  }
  return null;
}
