import { StyleSheet, View } from 'react-native';
import type { ProfileFilters } from '@/api/account';
import { strings } from '@/i18n/strings';
import { RadioCheckbox } from '@/ui/controls/RadioCheckbox';
import { Toggle } from '@/ui/controls/Toggle';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Season = ProfileFilters['season'];

interface Props {
  currentValue: Season | undefined;
  /** Without it, the rows are read-only. */
  setSeason?: (season: Season) => void;
  /** Lower rows. The first one has a title, and its usual text below that. */
  inModal?: boolean;
}

/** The season for which outfits are made: as the calendar has it, or always the cold or the warm half of the year. */
export function SeasonFilter({ currentValue = null, setSeason, inModal = false }: Props) {
  const styles = useStyles(rowStyles, inModal);
  const rows = [
    { season: null, text: inModal ? strings.seasonFilter_title : strings.seasonFilter_content },
    { season: 'winter', text: strings.seasonFilter_content2 },
    { season: 'summer', text: strings.seasonFilter_content3 },
  ] as const;
  return (
    <View role={setSeason && 'radiogroup'} style={styles.rows}>
      {rows.map(({ season, text }) => {
        const isChosen = season === currentValue;
        return (
          <JitterTouchableOpacity
            key={text}
            role={setSeason && 'radio'}
            aria-checked={isChosen}
            onPress={setSeason && (() => setSeason(season))}
            style={styles.row}
          >
            <View>
              <Text style={[styles.text, season && styles.dimmed]}>{text}</Text>
              {inModal && !season && <Text style={styles.subtitle}>{strings.seasonFilter_content}</Text>}
            </View>
            {season ? <RadioCheckbox value={isChosen} /> : <Toggle isOn={isChosen} />}
          </JitterTouchableOpacity>
        );
      })}
    </View>
  );
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme, inModal: boolean) =>
  StyleSheet.create({
    rows: { gap: spacing.extraSmall, padding: inModal ? 0 : spacing.medium },
    row: {
      minHeight: inModal ? 48 : 64,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    text: text.header4.normal,
    dimmed: { opacity: 0.6 },
    subtitle: { ...text.paragraph2.normal, opacity: 0.6 },
  });
