import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { LightButton } from '@/ui/buttons';
import { Toggle } from '@/ui/controls/Toggle';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useStyleFormulaWays } from '../parts/useStyleFormulaWays';
import { type Piece, pieces } from '../pieces';
import { useStyleFormulaContext } from '../useStyleFormulaContext';

interface Props {
  piece: Piece;
  isOn: boolean;
  /** Whether this is the only part that is still on: it can't be turned off. */
  isLocked: boolean;
  onChange: (isOn: boolean) => void;
}

/** A part of the style formula with its switch or, if the user's type isn't known yet, a button to find it out. */
export function PieceRow({ piece, isOn, isLocked, onChange }: Props) {
  const { isPSCompleted, isStyleFormulaActive, setModalVisible } = useStyleFormulaContext();
  const { openColorType, openStyleType, openBodyType } = useStyleFormulaWays();
  const { colors } = useTheme();
  const styles = useStyles(rowStyles);
  const ways = { color: openColorType, print: openStyleType, fabric: openStyleType, shape: openBodyType };
  const { icon, color } = pieces[piece];

  function analyze() {
    setModalVisible(false);
    ways[piece]();
  }
  return (
    <View style={[styles.row, { backgroundColor: colors[color] }]}>
      <Icon name={icon} size={28} />
      <Text style={styles.title}>{strings[piece]}</Text>
      {(piece === 'shape' ? isStyleFormulaActive : isPSCompleted) ? (
        <Toggle aria-label={strings[piece]} isOn={isOn} disabled={isLocked} onChange={onChange} />
      ) : (
        <LightButton
          arrow
          text={strings.styleFormula_activate}
          color={colors.white}
          onPress={analyze}
          style={styles.pill}
        />
      )}
    </View>
  );
}

const rowStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
    title: { ...text.header2.normal, flex: 1 },
    pill: { width: 'auto' },
  });
