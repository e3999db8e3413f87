import { useAccountContext } from '@/api/AccountProvider';
import type { StyleCourse } from '@/api/account';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useWardrobeStat } from '@/wardrobe/stat';

export type CourseCard = {
  /** The profile's flag for the finished step. */
  type: keyof StyleCourse;
  picture: number;
  title: string;
  /** How many garments of each kind the closet has, and needs. */
  counts?: string;
  minutes: number;
  open: () => void;
  isDone: boolean;
  /** An earlier step has to be done first. */
  isLocked: boolean;
};

/** The four steps of the course, in order. */
export function useStyleCourseCards(): CourseCard[] {
  const { navigate } = useTypedNavigation();
  const { guide_match, guide_how_to_style, guide_wardrobe, guide_chat } = useAccountContext().styleCourse;
  const { topItems, topTargetCounts, bottomItems, bottomTargetItems } = useWardrobeStat();
  const tops = `${Math.min(topItems, topTargetCounts)} / ${topTargetCounts} TOPS`;
  const bottoms = `${Math.min(bottomItems, bottomTargetItems)} / ${bottomTargetItems} BOTTOMS`;
  return [
    {
      type: 'guide_match',
      picture: require('../../../assets/images/howToGetStartedCourse/explore.png'),
      title: 'Explore if an item\nmatches you',
      minutes: 3,
      open: () => navigate(ScreenNames.styleCourseExplore),
      isDone: guide_match === true,
      isLocked: false,
    },
    {
      type: 'guide_how_to_style',
      picture: require('../../../assets/images/howToGetStartedCourse/learn.png'),
      title: 'Learn how to style your\nfavorite items',
      minutes: 3,
      open: () => navigate(ScreenNames.discoverOutfitIdeas),
      isDone: guide_how_to_style === true,
      isLocked: !guide_match,
    },
    {
      type: 'guide_wardrobe',
      picture: require('../../../assets/images/howToGetStartedCourse/wardrobe.png'),
      title: 'Pair your wardrobe items',
      counts: `${tops} • ${bottoms}`,
      minutes: 2,
      open: () => navigate(ScreenNames.discoverNewStyleIdeas),
      isDone: guide_wardrobe === true,
      isLocked: !guide_how_to_style,
    },
    {
      type: 'guide_chat',
      picture: require('../../../assets/images/howToGetStartedCourse/hello.png'),
      title: 'Have a session with your\nAI Stylist',
      minutes: 3,
      open: () => navigate(ScreenNames.AIStylistChat, { flow: 'course', showBackButton: true }),
      isDone: guide_chat === true,
      isLocked: !(guide_match && guide_how_to_style && guide_wardrobe),
    },
  ];
}
