import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Offers advice before the user buys something. In English in every language. */
export function StyleEnhanceSlide() {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.slide}>
      <Text style={styles.words}>
        I can help you decide if the potential purchase
        <Text style={styles.bold}> suits you </Text>
        and suggest <Text style={styles.bold}>how to pair </Text>
        it with your wardrobe
      </Text>
      <Text role="heading" style={styles.headline}>
        Let&apos;s enhance your style together!
      </Text>
    </View>
  );
}

const slideStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    slide: { alignItems: 'center', gap: spacing.large, width: '100%' },
    words: { ...text.header3.normal, fontWeight: '400', lineHeight: 26, textAlign: 'center' },
    bold: { fontWeight: '600' },
    headline: { ...text.header2.normal, textAlign: 'center' },
  });
