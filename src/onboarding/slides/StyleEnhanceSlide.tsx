import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from './SlideHeading';
import { summaryStyles } from './summaryStyles';

/** Offers advice before the user buys something. In English in every language. */
export function StyleEnhanceSlide() {
  const styles = useStyles(summaryStyles);
  return (
    <View style={styles.slide}>
      <Text style={styles.words}>
        I can help you decide if the potential purchase
        <Text style={styles.bold}> suits you </Text>
        and suggest <Text style={styles.bold}>how to pair </Text>
        it with your wardrobe
      </Text>
      <SlideHeading>Let&apos;s enhance your style together!</SlideHeading>
    </View>
  );
}
