import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleElement } from '@/api/records';
import { strings } from '@/i18n/strings';
import { pieces } from '@/styleformula/pieces';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/Loader';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { NotJudged } from '../match/NotJudged';
import type { Judged } from '../useJudgedShot';

const order = Object.keys(pieces) as StyleElement[];

/** Lists the elements of a garment that suit the user and those that don't, and says what that means. */
export function ShotCapabilitiesBlock({ judged: { shot, error } }: { judged: Judged }) {
  const styles = useStyles(blockStyles);
  const score = shot?.compatibility.score_compatibility_v2;
  const details = score?.details;
  const hasReported = useRef(false);
  const report = useEffectEvent(() => {
    if (!details || hasReported.current) return;
    hasReported.current = true;
    const matchedElements = Object.keys(details).filter((element) => details[element as StyleElement]);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistAddItemMatchView, { matchedElements });
  });
  useEffect(() => report(), [details]);

  if (error !== undefined) return <NotJudged reason={error} />;
  if (!shot) {
    return (
      <View style={styles.row}>
        {[strings.checking, strings.checkingWardrobe].map((text) => (
          <View key={text} style={[styles.box, styles.waiting]}>
            <Loader size="small" style={styles.loader} />
            <Text style={styles.waitingText}>{text}</Text>
          </View>
        ))}
      </View>
    );
  }
  if (!score) return null;
  return (
    <View style={[styles.box, styles.result]}>
      <View style={styles.elements}>
        {order.map((element) => {
          const suits = details?.[element];
          return typeof suits === 'boolean' && <Element key={element} element={element} suits={suits} />;
        })}
      </View>
      {score.message_4 ? <Text style={styles.text}>{score.message_4}</Text> : null}
    </View>
  );
}

function Element({ element, suits }: { element: StyleElement; suits: boolean }) {
  const styles = useStyles(blockStyles);
  const { colors } = useTheme();
  const { icon, color } = pieces[element];
  return (
    <View
      accessible
      role="img"
      aria-label={`${strings[element]}: ${suits ? strings.yes : strings.no}`}
      style={[styles.element, { backgroundColor: suits ? colors[color] : colors.gray14 }]}
    >
      <Icon name={icon} size={24} />
      <View style={styles.mark}>
        <Icon name={suits ? 'check' : 'close'} size={12} strokeWidth={3} color={suits ? colors.black2 : colors.gray4} />
      </View>
    </View>
  );
}

const blockStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', gap: 16 },
    box: {
      minHeight: moderateScale(124),
      justifyContent: 'center',
      padding: spacing.medium,
      borderRadius: borderRadius.large,
    },
    waiting: { flex: 1, alignItems: 'center', backgroundColor: colors.gray25 },
    loader: { height: 30 },
    waitingText: { ...text.paragraph1.normal, textAlign: 'center', color: colors.gray2 },
    result: { width: '100%', gap: spacing.small, backgroundColor: colors.grayish },
    elements: { flexDirection: 'row', gap: 8 },
    element: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
    mark: {
      position: 'absolute',
      right: -3,
      bottom: -3,
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      backgroundColor: colors.white,
    },
    text: text.header3.normal,
  });
