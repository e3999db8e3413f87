import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { HangerCircle } from '../HangerCircle';

/** Explains in three steps how to shop with the stylist. */
export function OnlineShoppingModal() {
  const styles = useStyles(cardStyles);
  const { setModalVisible } = useModal();
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.card, { width: width * 0.95, marginTop: top }]}>
      <View style={styles.picture}>
        <View style={styles.ground}>
          <Image source={require('../../../assets/images/grayShirt.png')} contentFit="contain" style={styles.shirt} />
        </View>
        <HangerCircle style={styles.corner} iconStyle={styles.badge} iconSize={26} />
      </View>
      <Text role="heading" style={styles.title}>
        {strings.onlineShoppingModal_title}
      </Text>
      <View style={styles.steps}>
        <Step number={strings.onlineShoppingModal_text1_number}>{strings.onlineShoppingModal_text1}</Step>
        <Step number={strings.onlineShoppingModal_text2_1_1_number}>
          {strings.onlineShoppingModal_text2_1_1}
          <HangerCircle />
          {strings.onlineShoppingModal_text2_1_2}
        </Step>
        <Step number={strings.onlineShoppingModal_text3_1_number}>{strings.onlineShoppingModal_text3_1}</Step>
      </View>
      <LargeButton
        text={strings.onlineShoppingModal_button}
        textWeight="600"
        onPress={() => setModalVisible(false)}
        style={styles.button}
      />
      <View style={{ height: bottom }} />
    </View>
  );
}

function Step({ number, children }: { number: string; children: React.ReactNode }) {
  const styles = useStyles(cardStyles);
  return (
    <View style={styles.step}>
      <Text style={styles.text}>{number}</Text>
      <Text style={[styles.text, styles.words]}>{children}</Text>
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      flexShrink: 1, // in a low window the picture shrinks
      alignSelf: 'center',
      alignItems: 'center',
      paddingVertical: spacing.large,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    picture: {
      ...elevation[3],
      flexShrink: 1,
      width: 154,
      height: 200,
      padding: spacing.extraSmall,
      borderRadius: 13.7,
      backgroundColor: colors.white,
    },
    ground: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: colors.gray13,
    },
    shirt: { flexShrink: 1, width: 110, height: 147 },
    corner: { position: 'absolute', top: -10, left: -10 },
    badge: { width: 50.2, height: 50.2 },
    title: {
      ...text.header4.normal,
      marginTop: spacing.large,
      ...textSize(21, 26),
      fontWeight: '600',
      textAlign: 'center',
    },
    steps: { alignSelf: 'stretch', gap: spacing.small, margin: spacing.large },
    step: { flexDirection: 'row', gap: spacing.extraSmall },
    text: { ...text.header4.normal, ...textSize(16, 23), fontWeight: '400', letterSpacing: -0.4 },
    words: { flex: 1 },
    button: { width: '92%' },
  });
