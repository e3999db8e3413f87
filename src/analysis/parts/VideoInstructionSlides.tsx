import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useExperiments } from '@/state/experiments';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { BottomSheet } from '../instruction/BottomSheet';
import { RetriedVideo } from '../instruction/RetriedVideo';
import { selfieVideos } from '../instruction/selfieVideos';
import { useReloadedVideos } from '../instruction/useReloadedVideos';

export type VideoSlide = {
  /** Unique in its list. */
  key: string;
  /** The small heading above the description. */
  title: string;
  description: string;
  text?: string;
  videoUrl: string;
  /** Shows until the video plays. */
  poster?: number;
};

export type VideoInstructionSlidesProps = {
  /** The selfie's instructions by default. */
  data?: VideoSlide[];
  /** Whether the current film may play. */
  start?: boolean;
  /** Called when the last film's button is pressed. */
  onFinishPress?: () => void;
  /** Called instead of going on, if the profile lacks height or body type. */
  handleAccountInsufficient?: () => void;
  onAllVideosLoaded?: () => void;
  bottomSheetStyle?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
};

/** Short films, one for each step, above a sheet with a text and the button to the next one. */
export function VideoInstructionSlides({
  start = false,
  videoStyle,
  bottomSheetStyle,
  ...props
}: VideoInstructionSlidesProps) {
  const styles = useStyles(slidesStyles);
  const { figure_type_id, height } = useAccountContext();
  const { selfieVideoInstruction } = useExperiments();
  const slides = props.data ?? selfieVideos(selfieVideoInstruction.value);
  const [index, setIndex] = useState(0);
  // films stop behind another screen: the camera, which comes next, needs the phone to itself
  const isOnTop = useIsFocused();
  const { reload, countLoaded } = useReloadedVideos(slides.length, isOnTop, props.onAllVideosLoaded);
  const slide = slides[Math.min(index, slides.length - 1)];

  function goOn() {
    if (props.handleAccountInsufficient && !(figure_type_id && height)) props.handleAccountInsufficient();
    else if (index < slides.length - 1) setIndex(index + 1);
    else props.onFinishPress?.();
  }

  return (
    <View style={styles.page}>
      <View style={styles.films}>
        {slides.map(({ key, videoUrl, poster }) => (
          <RetriedVideo
            key={`${reload} ${key}`}
            source={videoUrl}
            poster={poster}
            paused={!start || !isOnTop || key !== slide.key}
            onLoad={() => countLoaded(key)}
            style={[StyleSheet.absoluteFill, videoStyle, !(start && key === slide.key) && styles.hidden]}
          />
        ))}
      </View>
      <BottomSheet
        title={slide.title}
        description={slide.description}
        text={slide.text}
        onPress={goOn}
        style={[styles.sheet, bottomSheetStyle]}
        descriptionStyle={styles.description}
      />
    </View>
  );
}

const slidesStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    films: { position: 'absolute', top: 0, left: 0, right: 0, bottom: '30%' },
    hidden: { opacity: 0 },
    sheet: { position: 'absolute', left: 0, right: 0, bottom: 0 },
    description: textSize(21, 27),
  });
