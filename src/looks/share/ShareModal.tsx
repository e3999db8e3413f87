import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shareView } from '@/device/shareView';
import { afterwards, useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Image } from '@/ui/Image';
import { useModal } from '@/ui/ModalProvider';
import { RetryableImage } from '@/ui/RetryableImage';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

interface Props {
  /** The picture's address. */
  image: string;
  /** The file's name, without its extension. */
  imageName: string;
  /** The route that the user came from, for analytics. */
  from?: string;
}

/** The card that is shared. Once its picture has loaded, the phone's share sheet opens. */
export function ShareModal({ image, imageName, from }: Props) {
  const styles = useStyles(shareStyles);
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { modalVisible, setModalVisible } = useModal();
  const card = useRef<View>(null);
  const [isLoaded, setIsLoaded] = useState(false);

  async function share() {
    const isShared = await shareView(card, imageName);
    if (isShared) KivAnalytics.sendEvent(AnalyticsEventsEnum.outfitSharingDone, { method: '', from });
    afterwards(() => setModalVisible(false), isShared ? 0 : 400);
  }
  // if the user has closed the sheet meanwhile, nothing is shared
  useTimer(() => share().catch(() => showError(strings.somethingWentWrong)), isLoaded && modalVisible ? 150 : null);
  return (
    <View style={[styles.room, { marginTop: top, marginBottom: height / (height < 668 ? 2.7 : 2.2) }]}>
      <View ref={card} collapsable={false} style={styles.card}>
        <View style={styles.picture}>
          <RetryableImage
            source={{ uri: image }}
            contentFit="contain"
            onLoad={() => setIsLoaded(true)}
            style={StyleSheet.absoluteFill}
          />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
        </View>
        <View style={styles.row}>
          <Image source={require('../../../assets/icons/app/icon.png')} alt="" style={styles.logo} />
          <Text style={styles.text}>{strings.shareModal}</Text>
        </View>
      </View>
    </View>
  );
}

const shareStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    room: { flexShrink: 1 },
    card: {
      flexShrink: 1,
      alignSelf: 'center',
      width: 343,
      maxWidth: '96%',
      height: 395,
      padding: 20,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    picture: { flex: 1, borderRadius: borderRadius.small, overflow: 'hidden' },
    veil: { backgroundColor: colors.semiTransparent },
    row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: spacing.small, paddingTop: spacing.small },
    logo: { width: 40, height: 40, borderRadius: 20 },
    text: { ...text.header4.normal, flexShrink: 1 },
  });
