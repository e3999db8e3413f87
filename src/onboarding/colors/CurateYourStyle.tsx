import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { StoryHeading } from '../slides/StoryHeading';

/** Compares days without a personal style and with one. English in every language. */
export function CurateYourStyle({ onContinue }: { onContinue: () => void }) {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.slide}>
      <StoryHeading style={styles.heading}>Curate your style with colors that speak you!</StoryHeading>
      <ScrollView contentContainerStyle={styles.columns} showsVerticalScrollIndicator={false}>
        <Column dark />
        <Column />
      </ScrollView>
      <LargeButton text="Get your color & style" onPress={onContinue} style={styles.button} />
    </View>
  );
}

const drawbacks = [
  'Reduced self-confidence',
  'Increased stress on decision making',
  'Missed Opportunities',
  'Wasted time and money on shopping',
  'Closet Clutter',
];
const benefits = [
  'Self-esteem and confidence',
  'Reduced decision fatigue what to wear',
  'Positive first impression Efficient Shopping',
  'Shop quicker and spend less',
  'Consistent and strong personal branding',
];

/** One of the two sides. The dark one shows life without a style. */
function Column({ dark = false }: { dark?: boolean }) {
  const styles = useStyles(slideStyles);
  const { colors } = useTheme();
  const portrait = dark
    ? require('../../../assets/images/onboarding/before.png')
    : require('../../../assets/images/onboarding/after.png');
  return (
    <View style={[styles.column, dark && styles.dark]}>
      <View>
        <Image source={portrait} alt="" loading="eager" style={styles.portrait} />
        {!dark && (
          <View style={styles.badge}>
            <Icon name="styleFormula" size={16} color={colors.white} />
          </View>
        )}
      </View>
      <Text style={styles.title}>{`${dark ? 'Without' : 'With'}\nPersonal Style`}</Text>
      {(dark ? drawbacks : benefits).map((point) => (
        <View key={point} style={styles.point}>
          <Icon
            name={dark ? 'close' : 'check'}
            size={14}
            strokeWidth={2.5}
            color={dark ? colors.gray4 : colors.carnation}
          />
          <Text style={styles.text}>{point}</Text>
        </View>
      ))}
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1 },
    heading: { marginHorizontal: spacing.medium },
    columns: { flexDirection: 'row', gap: spacing.extraSmall, padding: spacing.medium },
    column: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.small,
      paddingHorizontal: spacing.small,
      paddingVertical: spacing.mediumPlus,
      borderRadius: borderRadius.large,
      backgroundColor: colors.wardrobeGallery,
    },
    dark: { backgroundColor: colors.gray17 },
    portrait: { width: moderateScale(88), height: moderateScale(88), borderRadius: moderateScale(44) },
    badge: {
      position: 'absolute',
      right: -4,
      bottom: -4,
      padding: 6,
      borderWidth: 2,
      borderColor: colors.wardrobeGallery,
      borderRadius: borderRadius.round,
      backgroundColor: colors.carnation,
    },
    title: { ...text.header4.normal, fontWeight: '600', textAlign: 'center', marginBottom: spacing.ultraSmall },
    point: { alignSelf: 'stretch', flexDirection: 'row', gap: 6 },
    text: { ...text.paragraph1.normal, flex: 1, ...textSize(13) },
    button: { marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
