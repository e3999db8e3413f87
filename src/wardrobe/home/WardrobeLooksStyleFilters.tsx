import { ScrollView, StyleSheet } from 'react-native';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { LookStyle } from '@/api/handbooks';
import { strings } from '@/i18n/strings';
import { styleDrawings } from '@/looks/lookStyles';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const names = ['everyday', 'cafe', 'work', 'party', 'sport'];

type Props = {
  /** The number of outfits for each occasion, by its id. Undefined while unknown. */
  statData?: Record<string, number>;
  handeSelect: (style: LookStyle) => void;
};

/** The occasions that the closet has outfits for. */
export function WardrobeLooksStyleFilters({ statData, handeSelect }: Props) {
  const styles = useStyles(tileStyles);
  const { lookStyles } = useHandbooksContext();
  const occasions = names.flatMap((name) => lookStyles.find((style) => style.name === name) ?? []);
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {occasions.map((style) => (
        <Touchable key={style.look_style_id} onPress={() => handeSelect(style)} style={styles.tile}>
          <Icon name={styleDrawings[style.look_style_id]?.icon ?? 'everyday'} />
          <Text style={styles.title}>{style.title}</Text>
          <Text style={styles.count}>{statData ? countOf(statData[style.look_style_id] ?? 0) : ' '}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

export const countOf = (count: number) =>
  `${count > 99 ? '99+' : count} ${count === 1 ? strings.outfit : strings.outfits}`.toUpperCase();

const tileStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { columnGap: spacing.small, paddingHorizontal: spacing.medium },
    tile: {
      minWidth: 128,
      rowGap: spacing.ultraSmall,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.grayish,
    },
    title: text.header3.normal,
    count: { ...text.paragraph2.normal, color: colors.gray6 },
  });
