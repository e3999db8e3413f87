import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';

/** Says that the check of a garment has moved to the shop's tab. */
export default function MatchesMovedModal() {
  const styles = useStyles(cardStyles);
  const { setModalVisible } = useModal();
  return (
    <View style={styles.card}>
      <View style={styles.stage}>
        <Image
          source={require('../../../assets/images/grayShirt.png')}
          alt=""
          contentFit="contain"
          style={styles.shirt}
        />
        <View style={styles.line} />
      </View>
      <Text role="heading" style={styles.title}>
        {strings.matchesMovedModalHeader}
      </Text>
      <Text style={styles.text}>
        {strings.matchesMovedModalDescriptionPartOne}
        <Text style={styles.strong}>{strings.matchesMovedModalDescriptionPartTwo}</Text>
        {strings.matchesMovedModalDescriptionPartThree}
        <Text style={styles.strong}>{strings.matchesMovedModalDescriptionPartFour}</Text>
        {strings.matchesMovedModalDescriptionPartFive}
      </Text>
      <LargeButton text={strings.gotIt} onPress={() => setModalVisible(false)} style={styles.button} />
    </View>
  );
}

const cardStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: spacing.medium,
      marginHorizontal: spacing.medium,
      marginBottom: spacing.extraLarge,
      padding: spacing.large,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    stage: {
      width: 140,
      height: 140,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: colors.grayish,
    },
    shirt: { width: 87, height: 117 },
    line: { position: 'absolute', top: 60, width: 120, height: 4, borderRadius: 2, backgroundColor: colors.Red },
    title: { ...text.header2.normal, ...textSize(21), fontWeight: '600', textAlign: 'center' },
    text: {
      ...text.header4.normal,
      fontWeight: '400',
      ...textSize(16, 20.8),
      textAlign: 'center',
    },
    strong: { fontWeight: '700' },
    button: { alignSelf: 'stretch' },
  });
