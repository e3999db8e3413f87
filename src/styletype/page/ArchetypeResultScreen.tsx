import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames } from '@/navigation/screenNames';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { PageEnd } from '@/ui/PageScroll';
import { RetryableImage } from '@/ui/RetryableImage';
import { Body, Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { StyletypeParams } from '../screens';
import { archetypeById, getArchetypeById } from '../styleTypeTexts';
import { useLocalizedArchetypeDesc } from '../texts/useLocalizedArchetypeDesc';
import { useStyleTypes } from '../useStyleTypes';
import { credits } from './credits';
import { EditStyleType } from './EditStyleType';

/**
 * The full description of the user's style type, with pictures. In the style course it has a button to the next step.
 */
export default function ArchetypeResultScreen({ route }: ScreenProps<StyletypeParams['archetypeDescription']>) {
  const isInCourse = route.params?.styleCourse ?? false;
  const styles = useStyles(pageStyles);
  const { width, height } = useWindowDimensions();
  const { replace } = useTypedNavigation();
  const { archetype_id } = useAccountContext();
  const { picturesOf } = useStyleTypes();
  const describe = useLocalizedArchetypeDesc();
  const name = archetypeById(archetype_id);
  const pictures = picturesOf(archetype_id);
  return (
    <SafeAreaView edges={isInCourse ? ['top', 'bottom'] : ['top']} style={styles.page}>
      <NavBar title={name ?? ''}>{!isInCourse && <EditStyleType />}</NavBar>
      <ScrollView contentContainerStyle={styles.content}>
        <ScrollView
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {pictures.map((uri) => (
            <RetryableImage
              key={uri}
              source={{ uri }}
              contentFit="contain"
              style={[styles.picture, { width: Math.min(width / 2.75, (height / 3.7) * (8 / 13)) }]}
            />
          ))}
        </ScrollView>
        <Body testID="archetypeDescription" style={styles.text}>
          {describe(archetype_id)?.long}
        </Body>
        {credits[getArchetypeById(archetype_id)].slice(0, pictures.length).map((line, i) => (
          <Text key={line} style={styles.credit}>
            {`${i + 1}. ${line}`}
          </Text>
        ))}
        {!isInCourse && <PageEnd />}
      </ScrollView>
      {isInCourse && (
        <LargeButton
          text={strings.next}
          textWeight="600"
          withArrow
          onPress={() => replace(ScreenNames.styleCourseOutfits)}
          style={styles.next}
        />
      )}
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { paddingBottom: spacing.large },
    strip: { gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
    picture: { aspectRatio: 8 / 13, borderRadius: borderRadius.extraSmall },
    text: { fontWeight: '400', ...textSize(16, 22), margin: spacing.medium },
    credit: { ...text.paragraph2.normal, marginHorizontal: spacing.medium, opacity: 0.5 },
    next: { margin: spacing.medium },
  });
