import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Video } from '@/device/video';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { LargeButton } from '@/ui/LargeButton';
import { Pager } from '@/ui/Pager';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { VideoSlidesParams } from '../screens';
import { StoryHeading } from '../slides/StoryHeading';

/** Films and still pages, one after the other. */
export default function OnBoardVideoScreen({ route }: ScreenProps<VideoSlidesParams>) {
  const { data, white = false } = route.params;
  const styles = useStyles(pageStyles);
  const { goBack } = useTypedNavigation();
  const [page, setPage] = useState(0);
  const isLast = page >= data.length - 1;
  return (
    <SafeAreaView style={[styles.page, white && styles.white]}>
      <Pager
        page={page}
        keys={data.map((_, i) => i)}
        renderPage={(i, isInPlace) => (
          <View style={styles.slide}>
            {data[i].video && <Video source={data[i].video} paused={!isInPlace} style={styles.film} />}
            {data[i].title && <StoryHeading style={!white && styles.light}>{data[i].title}</StoryHeading>}
          </View>
        )}
      />
      <LargeButton
        secondary={!white}
        text={isLast ? strings.done : strings.next}
        onPress={isLast ? goBack : () => setPage(page + 1)}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.mirage },
    white: { backgroundColor: colors.white },
    slide: { flex: 1, justifyContent: 'center', gap: spacing.large, padding: spacing.medium },
    film: { flex: 1 },
    light: { color: colors.white },
    button: { margin: spacing.medium },
  });
