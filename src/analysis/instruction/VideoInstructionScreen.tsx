import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/navigation/registry';
import { VideoInstructionSlides, type VideoInstructionSlidesProps } from '../parts/VideoInstructionSlides';

/** Instruction films of another feature's own, over the whole screen. */
export default function VideoInstructionScreen({ route }: ScreenProps<VideoInstructionSlidesProps>) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, marginTop: top }}>
      <VideoInstructionSlides {...route.params} />
    </View>
  );
}
