import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import {
  StyleCourseCardTypes,
  usePatchProfileStyleCourseAndUpdate,
} from '@/styleformula/usePatchProfileStyleCourseAndUpdate';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { FadingFooter, fadingFooterHeight } from '@/ui/FadingFooter';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddToWardrobeButton } from '@/wardrobe/AddToWardrobeButton';
import type { MatchResultParams } from '../screens';
import { MatchResultContent } from './MatchResultContent';

/** How many points the user has to pull the page down to close it. */
const pullToClose = 110;

/**
 * The result for a garment that the user has photographed: whether it suits them and why, what to wear it with, and
 * what would suit them better.
 */
export default function MatchResultScreen({ route }: ScreenProps<MatchResultParams>) {
  const { shot, fromScreen, styleCourse = false, onAddToWardrobe } = route.params;
  const styles = useStyles(pageStyles);
  const { goBack, replace, isFocused } = useTypedNavigation();
  const [isScrolled, setIsScrolled] = useState(false);
  const isClosing = useRef(false);

  const markCourseStep = usePatchProfileStyleCourseAndUpdate();
  const takeCourseStep = useEffectEvent(() => {
    markCourseStep(StyleCourseCardTypes.guideMatch);
    onAddToWardrobe?.();
  });
  useEffect(() => {
    if (styleCourse) takeCourseStep();
  }, [styleCourse]);

  function goOn() {
    onAddToWardrobe?.();
    if (!styleCourse) KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistMatchAddWardrobe);
    if (!isFocused()) return; // the user has left meanwhile
    if (styleCourse) replace(ScreenNames.checkIfClothesAreMatch);
    else goBack();
  }
  function scroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsScrolled(contentOffset.y > 10);
    if (contentOffset.y > -pullToClose || isClosing.current) return;
    isClosing.current = true;
    goBack();
  }
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <StatusBar barStyle="dark-content" hidden={isScrolled} animated />
      <NavBar title={strings.result} />
      <ScrollView
        scrollEventThrottle={50}
        onScroll={scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <MatchResultContent shot={shot} fromScreen={fromScreen} />
      </ScrollView>
      <FadingFooter>
        <AddToWardrobeButton shot={shot} onAdd={(kept) => kept && goOn()} />
      </FadingFooter>
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { paddingTop: spacing.semiSmall, paddingBottom: fadingFooterHeight },
  });
