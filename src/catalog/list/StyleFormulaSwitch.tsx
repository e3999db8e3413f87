import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDelayed } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import { type Piece, pieces } from '@/styleformula/pieces';
import { StyleFormulaModal } from '@/styleformula/StyleFormulaModal';
import { useStyleFormulaContext } from '@/styleformula/useStyleFormulaContext';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { touchSlop } from '@/ui/touchSlop';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { useCatalogContext } from '../useCatalogContext';
import { IconSwitch } from './IconSwitch';

/**
 * Switches whether the catalog follows the user's style formula. A press on the formula's parts beside it changes
 * them.
 */
export function StyleFormulaSwitch({ catalogType }: { catalogType: CatalogType }) {
  const styles = useStyles(areaStyles);
  const { colors } = useTheme();
  const { styleFormulaSwitcher, setStyleFormulaSwitcher } = useCatalogContext();
  const { styleFilters, setModalVisible } = useStyleFormulaContext();
  const [isOn, move] = useDelayedSwitch(styleFormulaSwitcher, setStyleFormulaSwitcher);

  const parts = catalogType === CatalogType.cosmeticsByColortype ? (['color'] as const) : all;
  const chosen = parts.filter((part) => styleFilters[part]);
  return (
    <View style={styles.area}>
      <IconSwitch
        icon="styleFormula"
        label={strings.styleFormulaModal_navbar}
        isOn={isOn}
        isPale={!styleFormulaSwitcher}
        onChange={move}
      />
      {styleFormulaSwitcher && (
        <Touchable
          aria-label={chosen.map((part) => strings[part]).join(', ') || strings.styleFormulaModal_navbar}
          hitSlop={touchSlop(24)}
          onPress={() => setModalVisible(true)}
          style={styles.parts}
        >
          {chosen.map((part, i) => (
            <View
              key={part}
              style={[styles.part, i > 0 && styles.next, { backgroundColor: colors[pieces[part].color] }]}
            >
              <Icon name={pieces[part].icon} size={14} />
            </View>
          ))}
        </Touchable>
      )}
      <StyleFormulaModal />
    </View>
  );
}

const all = Object.keys(pieces) as Piece[];

/** Moves the switch at once but calls `setValue` half a second later: users who change their mind cause no reload. */
function useDelayedSwitch(value: boolean, setValue: (isOn: boolean) => void) {
  const [moved, setMoved] = useState<boolean>();
  const shown = moved ?? value;
  const tell = useDelayed(() => {
    setMoved(undefined);
    setValue(shown);
  }, 500);
  function move(isOn: boolean) {
    setMoved(isOn);
    tell();
  }
  return [shown, move] as const;
}

const areaStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    area: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 4,
      gap: 6,
      borderRadius: borderRadius.round,
      backgroundColor: colors.brandLight,
    },
    parts: { flexDirection: 'row', paddingRight: 4 },
    part: {
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      borderWidth: 2,
      borderColor: colors.brandLight,
    },
    next: { marginLeft: -9 },
  });
