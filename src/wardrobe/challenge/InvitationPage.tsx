import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const pictures = {
  FEMALE: require('../../../assets/images/wardrobeChallenge/wardrobe_challenge_setup.png'),
  MALE: require('../../../assets/images/men/wardrobe_challenge_setup.png'),
};

type Props = {
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
};

/** Invites to the challenge. The picture shows somebody at a mirror, and the app that recognizes their clothes. */
export function InvitationPage({ title, text, children }: Props) {
  const styles = useStyles(pageStyles);
  const { gender } = useAccountContext();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.frame, { height: Math.min(1.2 * width, 0.56 * height) }]}>
        <Image source={pictures[gender]} alt="" priority="high" contentFit="contain" style={styles.picture} />
      </View>
      <ScrollView contentContainerStyle={styles.words}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: Math.max(bottom, styles.buttons.padding) }]}>{children}</View>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.grayish },
    frame: { backgroundColor: '#F6E6DC' }, // the picture's own: it goes on beside it on low phones
    picture: { width: '100%', height: '100%' },
    words: { flexGrow: 1, justifyContent: 'center', padding: spacing.large, rowGap: spacing.small },
    title: { ...text.header2.bold, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', textAlign: 'center' },
    buttons: { padding: spacing.medium, paddingTop: 0, rowGap: spacing.medium },
  });
