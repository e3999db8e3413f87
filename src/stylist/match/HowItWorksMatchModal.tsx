import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StyleElement } from '@/api/records';
import { strings } from '@/i18n/strings';
import type { ColorName } from '@/ui/colors';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

type Weights = Partial<Record<StyleElement, number>>;

const colorOf = {
  color: 'laimonFresh',
  shape: 'princessCarolyn2',
  print: 'coralLight',
  fabric: 'sundown2',
} satisfies Record<StyleElement, ColorName>;

/** Explains which elements make up a match, and how much each one counts for which garments. */
export function HowItWorksMatchModal() {
  const styles = useStyles(sheetStyles);
  const { setModalVisible } = useModal();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.94, paddingBottom: bottom || styles.sheet.padding }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        <View style={styles.first}>
          <Text role="heading" style={styles.title}>
            {strings.howItWorks}
          </Text>
          <Text style={styles.text}>{strings.howItWorksModal_description}</Text>
          <Bar weights={{ color: 25, shape: 25, print: 25, fabric: 25 }} withNames />
        </View>
        <Card
          title={strings.howItWorksModal_tops}
          text={strings.howItWorksModal_textTop}
          weights={{ color: 40, shape: 30, print: 20, fabric: 10 }}
        />
        <Card
          title={strings.howItWorksModal_bottoms}
          text={strings.howItWorksModal_textBottom}
          weights={{ color: 20, shape: 60, print: 10, fabric: 10 }}
        />
        <Card
          title={strings.howItWorksModal_rest}
          text={strings.howItWorksModal_textRest1}
          weights={{ color: 70, print: 30 }}
        />
      </ScrollView>
      <LargeButton text={strings.gotIt} textWeight="600" onPress={() => setModalVisible(false)} />
    </View>
  );
}

function Card({ title, text, weights }: { title: string; text: string; weights: Weights }) {
  const styles = useStyles(sheetStyles);
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.subtitle}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <Bar weights={weights} />
    </View>
  );
}

function Bar({ weights, withNames }: { weights: Weights; withNames?: boolean }) {
  const styles = useStyles(sheetStyles);
  const { colors } = useTheme();
  return (
    <View style={styles.bar}>
      {(Object.keys(weights) as StyleElement[]).map((element) => {
        const percents = weights[element]!;
        return (
          <View key={element} style={[styles.pill, { flex: percents, backgroundColor: colors[colorOf[element]] }]}>
            {withNames && <Icon name="check" size={12} strokeWidth={2.5} />}
            <Text numberOfLines={1} style={styles.label}>
              {withNames ? shortened(strings[element]) : percents === 10 ? percents : `${percents}%`}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const shortened = (name: string) => (name.length > 6 ? `${name.slice(0, 6)}.` : name);

const sheetStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      padding: spacing.large,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    cards: { gap: 18, paddingBottom: spacing.mediumPlus },
    first: { gap: 12, padding: spacing.medium, borderRadius: borderRadius.large, backgroundColor: colors.gray13 },
    card: { gap: 12 },
    title: { ...text.header4.bold, ...textSize(21, 26), fontWeight: '600' },
    subtitle: { ...text.header4.bold, ...textSize(18, 22), fontWeight: '600' },
    text: text.paragraph1.normal,
    bar: { flexDirection: 'row', gap: 4 },
    pill: {
      height: 31,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 3,
      borderRadius: 15.5,
    },
    label: { ...text.paragraph2.normal, fontWeight: '500' },
  });
