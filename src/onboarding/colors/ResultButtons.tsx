import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { basicColors } from '@/ui/colors';
import { LargeButton } from '@/ui/LargeButton';

interface Props {
  text: string;
  onPress: () => void;
  otherText: string;
  onOtherPress: () => void;
}

/** The two buttons below a result: accept it, or question it. */
export function ResultButtons({ text, onPress, otherText, onOtherPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { transparent } = basicColors;
  return (
    <View style={{ marginBottom: bottom }}>
      <LargeButton text={text} onPress={onPress} />
      <LargeButton
        secondary
        text={otherText}
        onPress={onOtherPress}
        activeButtonColor={transparent}
        style={{ borderColor: transparent }}
      />
    </View>
  );
}
