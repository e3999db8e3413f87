import { StyleSheet, View } from 'react-native';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { appLoader } from '@/ui/loaders/appLoader';
import { DrawnLoader } from '@/ui/loaders/DrawnLoader';
import type { LoaderDrawing } from '@/ui/loaders/drawing';
import { quizLoader } from '@/ui/loaders/quizLoader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';

interface Props {
  isCurrentSlide: boolean;
  goToNextSlide: () => void;
}

/** A pause in which the answers seem to be analyzed. */
export const AnalyzingAnswersSlide = (props: Props) => (
  <Wait
    {...props}
    loader={quizLoader}
    title={strings.quizOutfitsLoaderSlide_title}
    text={[
      strings.quizOutfitsLoaderSlide_text1,
      `${strings.quizOutfitsLoaderSlide_text2} ${strings.quizOutfitsLoaderSlide_text3}`,
    ]}
  />
);

/** A pause in which the profile seems to be made. */
export const SettingUpProfile = (props: Props) => (
  <Wait
    {...props}
    loader={appLoader}
    title={strings.onboarding_settingProfileTitle}
    text={strings.onboarding_settingProfileText.split('\n')}
  />
);

const waitMs = 3000;

/** Goes on by itself after three seconds. They start again when the user leaves the slide and comes back. */
function Wait({
  isCurrentSlide,
  goToNextSlide,
  loader,
  title,
  text,
}: Props & { loader: LoaderDrawing; title: string; text: string[] }) {
  const styles = useStyles(slideStyles);
  useTimer(goToNextSlide, isCurrentSlide ? waitMs : null);
  return (
    <SlideWrap style={styles.slide}>
      <View style={styles.loader}>
        <DrawnLoader loader={loader} playing={isCurrentSlide} />
      </View>
      <StoryHeading>{title}</StoryHeading>
      <View>
        {text.map((line) => (
          <Text key={line} style={styles.text}>
            {line}
          </Text>
        ))}
      </View>
    </SlideWrap>
  );
}

const slideStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { justifyContent: 'center', gap: spacing.medium, paddingBottom: spacing.semiLarge },
    loader: {
      width: 128,
      height: 128,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing.medium,
      borderRadius: 64,
      backgroundColor: colors.wardrobeGallery,
    },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 24), textAlign: 'center', color: colors.gray3 },
  });
