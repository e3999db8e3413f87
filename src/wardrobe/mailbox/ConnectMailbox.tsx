import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { EmailParseInfoModal } from './EmailParseInfoModal';

const pictures = {
  FEMALE: require('../../../assets/images/wardrobeV2/email_sync.png'),
  MALE: require('../../../assets/images/men/email_sync.png'),
};

/** Asks the user to open their mailbox, and says why. */
export function ConnectMailbox({ onConnect, isBusy }: { onConnect: () => void; isBusy: boolean }) {
  const styles = useStyles(connectStyles);
  const { gender } = useAccountContext();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={pictures[gender]} alt="" contentFit="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {strings.emailSyncTitle}
        </Text>
        <Text style={styles.text}>{strings.emailSyncDesc}</Text>
      </ScrollView>
      <LargeButton
        text={strings.connectGmail}
        CustomIcon={<Icon name="email" color={styles.icon.color} />}
        iconBeforeTitle
        disabled={isBusy}
        onPress={onConnect}
      />
      <Touchable onPress={() => setIsExplained(true)} hitSlop={8} style={styles.why}>
        <View aria-hidden style={styles.circle}>
          <Text style={styles.letter}>i</Text>
        </View>
        <Text style={styles.whyText}>{strings.whyToParse}</Text>
      </Touchable>
      <EmailParseInfoModal modalVisible={isExplained} setModalVisible={setIsExplained} />
    </>
  );
}

const connectStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing.medium },
    picture: { width: '100%', maxWidth: 310, aspectRatio: 620 / 520 },
    title: { ...text.header2.bold, marginTop: spacing.large, textAlign: 'center' },
    text: { ...text.header4.normal, fontWeight: '400', marginTop: spacing.small, textAlign: 'center' },
    icon: { color: colors.white },
    why: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      columnGap: spacing.extraSmall,
      marginTop: spacing.medium,
    },
    circle: {
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      borderWidth: 1,
      borderColor: colors.gray2,
    },
    letter: { ...text.paragraph2.normal, ...textSize(12, 15), color: colors.gray2 },
    whyText: { ...text.paragraph1.normal, flexShrink: 1, color: colors.gray3, textDecorationLine: 'underline' },
  });
