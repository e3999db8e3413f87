import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { Look } from '@/api/records';
import { capitalize } from '@/general/capitalize';
import { strings } from '@/i18n/strings';
import { LookOrigin } from '@/state/enums';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { styleDrawings } from '../lookStyles';

interface TagProps {
  text: string;
  backgroundColor: string;
  textColor?: string;
  /** The icon before the text. */
  children?: ReactNode;
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A word on a colored label. */
export function LookTag({ text, textColor, backgroundColor, children, isLarge, style }: TagProps) {
  const styles = useStyles(tagStyles);
  const inset = text ? (text.length > 8 ? styles.long : styles.short) : null;
  return (
    <View style={[styles.tag, inset, { backgroundColor }, style]}>
      {children}
      {text ? (
        <Text numberOfLines={1} style={[styles.text, isLarge && styles.large, textColor ? { color: textColor } : null]}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

interface RowProps {
  lookItem: Look;
  /** Buttons at the right end of the row. */
  children?: ReactNode;
  /** Adds a label that says that the outfit shows items. */
  showItemTag?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Labels that say what an outfit is for, and buttons beside them. */
export function TagsAndShareBlock({ lookItem, children, showItemTag = false, style }: RowProps) {
  const styles = useStyles(tagStyles);
  const occasion = useOccasion(lookItem);
  const drawing = styleDrawings[lookItem.look_style_id];
  const items = styleDrawings[6];
  return (
    <View style={[styles.row, style]}>
      <View style={styles.tags}>
        {drawing && (
          <LookTag
            text={occasion}
            backgroundColor={drawing.color}
            isLarge={lookItem.origin === LookOrigin.get_inspired}
          >
            <Icon name={drawing.icon} size={16} />
          </LookTag>
        )}
        {drawing && showItemTag && (
          <LookTag text={capitalize(strings.items)} backgroundColor={items.color}>
            <Icon name={items.icon} size={16} />
          </LookTag>
        )}
      </View>
      {children}
    </View>
  );
}

/** The occasion as a heading above the outfit. */
export function LookOccasionHeader({ lookItem }: { lookItem: Look }) {
  const styles = useStyles(tagStyles);
  return <Text style={styles.occasion}>{useOccasion(lookItem)}</Text>;
}

function useOccasion({ look_style_id }: Look) {
  const { lookStyles } = useHandbooksContext();
  return lookStyles.find((style) => style.look_style_id === look_style_id)?.title ?? '';
}

export const tagHeight = 30;

const tagStyles = ({ text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      gap: spacing.ultraSmall,
      minWidth: 28,
      height: tagHeight,
      borderRadius: borderRadius.medium,
    },
    short: { paddingHorizontal: spacing.small },
    long: { paddingHorizontal: spacing.extraSmall },
    text: { ...text.paragraph2.normal, flexShrink: 1 },
    large: text.paragraph1.bold,
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.extraSmall },
    tags: { flex: 1, flexDirection: 'row', gap: spacing.extraSmall },
    occasion: { ...text.paragraph1.normal, marginBottom: spacing.extraSmall },
  });
