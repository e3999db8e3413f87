import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Divider } from '@/ui/controls/Divider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { picture: ImageSourcePropType; title: string; text: string };

/** Explains what the next steps are about. */
export function Introduction({ picture, title, text }: Props) {
  const styles = useStyles(pageStyles);
  return (
    <View style={styles.page}>
      <Image source={picture} style={styles.picture} />
      <Divider />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const pageStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.medium, padding: spacing.large },
    picture: { width: 231, height: 250, resizeMode: 'contain' },
    title: { ...text.header2.normal, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
  });
