import { StyleSheet, View } from 'react-native';
import type { QuizAnswer } from '@/api/records';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { lifted } from '../parts/lifted';
import { byAnswer } from './byAnswer';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { summaryStyles } from './summaryStyles';

/** Repeats for which occasion the user wants outfits. */
export function PreferencesNotedSlide({ answer }: { answer?: QuizAnswer }) {
  const styles = useStyles(summaryStyles);
  const row = useStyles(rowStyles);
  const { icon, picture, title, count, text } = byAnswer(occasions(), answer);
  return (
    <SlideWrap style={styles.slide}>
      <View style={row.card}>
        <Image source={picture} alt="" loading="eager" contentPosition="top" style={row.picture} />
        <View style={row.occasion}>
          <View style={row.icon}>
            <Icon name={icon} size={22} />
          </View>
          <View>
            <Text style={row.title}>{title}</Text>
            <Text style={row.count}>
              {count} {strings.outfitsPreferences}
            </Text>
          </View>
        </View>
      </View>
      <StoryHeading>{strings.header}</StoryHeading>
      <Text style={styles.words}>
        {strings.descBase} <Text style={styles.bold}>{text}</Text>
      </Text>
    </SlideWrap>
  );
}

type Occasion = { icon: IconName; picture: number; title: string; count: number; text: string };

/** The occasion for each answer, by the option's number. */
function occasions(): Occasion[] {
  const party: Occasion = {
    icon: 'party',
    picture: require('../../../assets/images/onboarding/occasions/party.jpg'),
    title: strings.party,
    count: 44,
    text: strings.descParty,
  };
  return [
    {
      icon: 'work',
      picture: require('../../../assets/images/onboarding/occasions/work.jpg'),
      title: strings.work,
      count: 22,
      text: strings.descWork,
    },
    {
      icon: 'cafe',
      picture: require('../../../assets/images/onboarding/occasions/cafe.jpg'),
      title: strings.weekend,
      count: 32,
      text: strings.descWeekends,
    },
    {
      icon: 'sport',
      picture: require('../../../assets/images/onboarding/occasions/sport.jpg'),
      title: strings.workout,
      count: 14,
      text: strings.descWorkout,
    },
    party,
    party,
  ];
}

const rowStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      ...lifted,
      flexShrink: 1,
      width: '74%',
      marginBottom: spacing.small,
      padding: spacing.extraSmall,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: { flexShrink: 1, width: '100%', height: 240, borderRadius: borderRadius.medium },
    occasion: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.extraSmall },
    icon: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.linen2,
    },
    title: text.header3.normal,
    count: { ...text.paragraph1.normal, color: colors.darkGray },
  });
