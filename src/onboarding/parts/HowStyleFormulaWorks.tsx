import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { moderateScale } from '@/ui/scale';
import { Path, Svg } from '@/ui/svg';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { StoryHeading } from '../slides/StoryHeading';

/** Explains what the advice is based on: the user's style profile, the shops, and the closet. */
export function HowStyleFormulaWorks() {
  const styles = useStyles(slideStyles);
  const { colors } = useTheme();
  const sources: { icon: IconName; color: string; name: string }[] = [
    { icon: 'profile', color: colors.pink2, name: strings.howStyleFormulaWorks_sp },
    { icon: 'catalog', color: colors.dove3, name: strings.howStyleFormulaWorks_shopping },
    { icon: 'wardrobe', color: colors.wardrobeGallery, name: strings.howStyleFormulaWorks_wd },
  ];
  return (
    <View style={styles.slide}>
      <View style={styles.words}>
        <StoryHeading>{strings.howStyleFormulaWorks_title2}</StoryHeading>
        <Text style={styles.text}>{strings.howStyleFormulaWorks_advices}</Text>
      </View>
      <View style={styles.drawing}>
        <View style={styles.sources}>
          {sources.map(({ icon, color, name }) => (
            <View key={icon} style={styles.source}>
              <Text style={styles.name}>{name}</Text>
              <View style={[styles.icon, { backgroundColor: color }]}>
                <Icon name={icon} size={26} />
              </View>
            </View>
          ))}
        </View>
        <Svg width={240} height={36} viewBox="0 0 240 36" aria-hidden>
          <Path
            d="M8 2c0 18 12 28 46 28M232 2c0 18-12 28-46 28M120 2v30"
            stroke={colors.black}
            strokeOpacity={0.3}
            strokeLinecap="round"
            fill="none"
          />
        </Svg>
        <Image
          source={require('../../../assets/images/onboarding/formula.png')}
          alt=""
          contentFit="contain"
          loading="eager"
          style={styles.picture}
        />
      </View>
      <Text style={styles.result}>{strings.howStyleFormulaWorks_perfect}</Text>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
    words: { gap: spacing.extraSmall, paddingHorizontal: '5%' },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 22), textAlign: 'center', color: colors.gray3 },
    drawing: { flexShrink: 1, alignSelf: 'stretch', alignItems: 'center', marginTop: spacing.small },
    sources: { flexDirection: 'row', alignSelf: 'stretch' },
    source: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: spacing.small },
    name: { ...text.paragraph1.bold, textAlign: 'center' },
    icon: {
      width: moderateScale(56),
      height: moderateScale(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(28),
    },
    picture: { flexShrink: 1, width: '70%', height: 240, marginTop: spacing.extraSmall },
    result: { ...text.header3.normal, fontWeight: '600' },
  });
