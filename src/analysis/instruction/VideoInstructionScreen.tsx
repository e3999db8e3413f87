import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { VideoInstructionSlides, type VideoInstructionSlidesProps } from '../parts/VideoInstructionSlides';

/** Shows another feature's instruction films over the whole screen. */
export default function VideoInstructionScreen({ route }: ScreenProps<VideoInstructionSlidesProps>) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, marginTop: top }}>
      <VideoInstructionSlides {...route.params} />
    </View>
  );
}
