import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { type Piece, pieces } from '../pieces';
import { useStyleFormulaContext } from '../useStyleFormulaContext';
import { PieceRow } from './PieceRow';

const parts = Object.keys(pieces) as Piece[];

/** A switch for each part of the style formula. One always stays on. Changes apply only after "Apply". */
export function StyleFormulaModalContent() {
  const { styleFilters, setStyleFormulaFilters, setModalVisible } = useStyleFormulaContext();
  const [changes, setChanges] = useState<Partial<Record<Piece, boolean>>>({});
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles(sheetStyles);
  const { color, print, fabric, shape } = { ...styleFilters, ...changes };
  const chosen = { color, print, fabric, shape };
  const isLast = (piece: Piece) => chosen[piece] && parts.filter((each) => chosen[each]).length === 1;

  function turn(piece: Piece, isOn: boolean) {
    const { styleFormulaItemOn, styleFormulaItemOff } = AnalyticsEventsEnum;
    KivAnalytics.sendEvent(isOn ? styleFormulaItemOn : styleFormulaItemOff, { type: piece });
    setChanges((all) => ({ ...all, [piece]: isOn }));
  }
  function apply() {
    void setStyleFormulaFilters(chosen);
    setModalVisible(false);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.styleFormulaApply);
  }
  function readMore() {
    navigateByName(ScreenNames.Root, { screen: TabsEnum.profileTab });
    setModalVisible(false);
  }

  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      <NavBar title={strings.styleFormulaModal_navbar} onBackButtonPress={() => setModalVisible(false)} />
      {parts.map((piece) => (
        <PieceRow
          key={piece}
          piece={piece}
          isOn={chosen[piece]}
          isLocked={isLast(piece)}
          onChange={(isOn) => turn(piece, isOn)}
        />
      ))}
      <JitterTouchableOpacity onPress={readMore} style={styles.more}>
        <Text style={styles.text}>
          {strings.styleFormulaModal_readMore.trim()}
          <Text style={styles.strong}>{strings.styleFormulaModal_profileSection}</Text>
        </Text>
        <Icon name="arrow" size={18} />
      </JitterTouchableOpacity>
      <LargeButton text={strings.apply} onPress={apply} style={styles.button} />
    </View>
  );
}

const sheetStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      borderTopLeftRadius: borderRadius.large,
      borderTopRightRadius: borderRadius.large,
      backgroundColor: colors.white,
      overflow: 'hidden',
    },
    more: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      padding: spacing.medium,
      backgroundColor: colors.brandLight,
    },
    text: { ...text.paragraph1.normal, flex: 1 },
    strong: { fontWeight: '700' },
    button: { margin: spacing.medium },
  });
